// After the first operation the robot shows what else there is in the base.
public sealed partial class TutorialController
{
    /// <summary>
    /// Unsubscribes before anything else, so that a later operation ending during the tour does not
    /// start a second one beside it.
    /// </summary>
    void OnFirstOperationEnded()
    {
        RiftManager.E_RiftEnded -= OnFirstOperationEnded;
        StartRoutine(BaseFeaturesTour());
    }

    /// <summary>
    /// Every step is yielded, so each stop begins only when the lines of the one before are
    /// through. At the last two stops the hero turns to the robot itself instead of a station's
    /// own.
    /// </summary>
    IEnumerator<Wait> BaseFeaturesTour()
    {
        ToggleMovement(false);
        yield return Do(FirstOperationEndedDialog());
        yield return Tour(FollowerStationPlayerLocation, followerBotTransform, FollowerStationBotLocation, "guidebot_tip_followers");
        yield return Tour(UpgradeStationPlayerLocation, upgradeBotTransform, UpgradeStationBotLocation, "guidebot_tip_legendaryUpgrade");
        yield return Tour(ResourceStationPlayerLocation, resourceBotTransform, ResourceStationBotLocation, "guidebot_tip_resources");
        yield return Tour(OutskirtsStationPlayerLocation, tutorialBot.Place, OutskirtsStationBotLocation, "t-operation-attempted3", "guidebot_tip_outskirts");
        yield return Tour(RiftTutorialPlayerLocation, tutorialBot.Place, RiftTutorialBotLocation, "t-finished");
        // Neither OnDestroyed nor Unlock gives movement back, so it has to happen before the
        // object is destroyed.
        ToggleMovement(true);
        Object.Destroy();
    }

    IEnumerator<Wait> FirstOperationEndedDialog()
    {
        yield return Wait.Until(() => ViewManager.IsAtRest);
        // Without a hero the robot stays where it is, and the dialog goes on all the same.
        Hero?.TeleportNavMeshAgent(tutorialBot.navMeshAgent, HeroManager.HOME_TELEPORT_LOCATION + new Vector3(2, 0, 2), SecondsOfRobot, null);
        tutorialBot.LookAtPlayer();
        yield return Say("t-operation-attempted1", "t-operation-attempted2");
        // The completion dialog belongs only to an operation completed in this session; otherwise
        // the two lines above are all.
        if (!OnboardingManager.Instance.CompletedOperation1ThisSession) yield break;
        yield return Do(OnboardingManager.Instance.ShowOperation1CompletedDialog(tutorialInProgress: true));
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION);
    }

    /// <summary>The dialog begins while hero and robot are still on their way.</summary>
    Wait Tour(Vector3 player, Place station, Vector3 robot, params string[] lines)
    {
        MovePlayerAndBotToStation(player, station, robot);
        return Say(lines);
    }

    /// <summary>
    /// The moves are chained by callbacks: the hero first, then the robot, and only then do they
    /// turn to each other, since turning earlier would aim at places they are about to leave. Hero
    /// and robot are checked again in the callbacks because either may be gone by then.
    /// </summary>
    void MovePlayerAndBotToStation(Vector3 playerPosition, Place stationVendorTransform, Vector3 followerPosition) =>
        Hero?.Teleport(playerPosition, SecondsToTeleport, reviveOnFinish: false,
            () => Hero?.TeleportNavMeshAgent(tutorialBot.navMeshAgent, followerPosition, SecondsOfRobot, () =>
        {
            Hero?.Rotate(stationVendorTransform);
            if (tutorialBot.Exists()) tutorialBot.LookAtPlayer();
        }));
}
