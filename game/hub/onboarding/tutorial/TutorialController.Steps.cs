/*
 * Runs the whole tutorial as one long routine, StartSteps, which waits for each lesson before it
 * begins the next. Talk goes through Say, and lessons go through Do, which logs an event once they
 * are over, or through Play, which also lets the hero move meanwhile. The lessons hand results on
 * through shared fields: a fight leaves lastEnemyKilledLocation for the loot, and spawning a
 * weapon sets tutorialItem for the bag lessons. Their order is therefore part of how they work.
 */
using static ActionableInventoryItemDetailsPopup;

// The lessons, in their order.
public sealed partial class TutorialController
{
    public IEnumerator<Wait> StartSteps()
    {
        LogEvent("tutorial_started");
        TopUpCoins();
        ToggleMovement(false);
        // The robots of the base have to be there first, as later steps take the first MechanicBot
        // that they find.
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION && App.Scenes.FindAll<MechanicBot>().Count > 0);
        QuietPads();
        Lock();
        yield return Say("t1", "t2", "t3", "t4", "t5", "t6");
        yield return Wait.Seconds(0.5f);

        yield return Say("t7");
        yield return Play(DoMovementStep(), "tutorial_step_1");
        yield return Say("t8");
        yield return Say("t45");
        yield return Play(DoRollStep(), "tutorial_step_2");
        yield return Say("t46");

        // FaceDummy does not wait for a hero by itself, and without one there would be nobody to
        // place before the dummy.
        yield return UntilHeroIsThere;
        FaceDummy();
        yield return Say("t9", "t47", "t48");
        yield return Play(DoShootingStep(), "tutorial_step_3");
        // The loot appears before the talk about it, but its collider is off until
        // DoLootPickupStep, so it can't be picked up early. Steps like this one have no routine
        // and log their number directly, which keeps the numbers without a gap.
        DoSpawnLootStep(spawnAtMax: true, killArea1LootSpawnPosition);
        LogEvent("tutorial_step_4");
        yield return Say("t11", "t12");
        yield return Play(DoLootPickupStep(), "tutorial_step_5");

        yield return Say("t13");
        // This visit to the bag teaches equipping, the next one fusing, and each sets the popup to
        // match. It goes back to none after the second visit.
        Inventory.SetActionablePopupSpecialState(SpecialState.nofuse);
        yield return Do(DoOpenGearViewStep(), "tutorial_step_6");
        yield return Say("t14");
        yield return Do(DoTapInventoryItemStep(), "tutorial_step_7");
        yield return Say("t15");
        yield return Do(DoTapEquipButtonStep(), "tutorial_step_8");
        yield return Say("t17");
        yield return Do(DoTapInventoryExitButtonStep(), "tutorial_step_9");

        yield return Say("t19");
        yield return Play(DoMoveToKillArea2Step(), "tutorial_step_10");
        dummyBot.Object.IsActive = false;
        yield return Say("t20", "t21");
        yield return Play(DoDirectionAbilityStep(), "tutorial_step_11");
        // Needs the place of the last death, so it comes after the fight, while the second area is
        // still the active one for ToReach.
        DoSpawnLootStep(spawnAtMax: false, lastEnemyKilledLocation);
        LogEvent("tutorial_step_12");
        yield return Say("t22");
        yield return Say("t23");
        yield return Play(DoLootPickupStep(), "tutorial_step_13");

        yield return Say("t24", "t25");
        Inventory.SetActionablePopupSpecialState(SpecialState.noequip);
        yield return Do(DoOpenGearViewStep(), "tutorial_step_14");
        yield return Say("t33");
        yield return Do(DoTapInventoryItemStep(), "tutorial_step_15");
        yield return Say("t26", "t27", "t28");
        yield return Do(DoTapFuseButtonStep(), "tutorial_step_16");
        yield return Say("t30", "t31", "t32");
        yield return Do(DoTapInventoryExitButtonStep(), "tutorial_step_17");
        Inventory.SetActionablePopupSpecialState(SpecialState.none);

        yield return Say("t34");
        yield return Play(DoMoveToKillArea3Step(), "tutorial_step_18");
        yield return Say("t35", "t36");
        yield return Play(DoPointAbilityStep(), "tutorial_step_19");
        DoSpawnLootBotStep();
        LogEvent("tutorial_step_20");
        yield return Say("t37");
        yield return Play(DoLootBotPickupStep(), "tutorial_step_21");

        yield return Say("t38");
        yield return UntilHeroIsThere;
        MovePlayerToLootBotOpeningStation();
        LogEvent("tutorial_step_22");
        yield return Say("t39");
        yield return Play(DoOpenLootBotStep(), "tutorial_step_23");
        yield return Say("t40");
        yield return Do(DoCloseLootBotPanelStep(), "tutorial_step_24");
        // Null when the bag holds nothing identified, and the lesson is skipped. Otherwise the
        // find becomes tutorialItem, since the equip step works on that field. These two steps log
        // no number, as not everybody gets them.
        if (FindFind() is { } find)
        {
            tutorialItem = find;
            yield return Say("t41");
            yield return Do(DoTapEquipButtonStep());
            yield return Do(DoTapInventoryExitButtonStep());
        }

        _SCRIPTS.Controllers.QuestObjectManager.Instance.OrNone()?.LoadObjectsAndActivateQuests();
        yield return UntilHeroIsThere;
        MovePlayerToRiftStation();
        LogEvent("tutorial_step_25");
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(true);
        yield return Say("t42");
        yield return Say("t43", "t44");
        yield return Play(DoOpenRiftEntryPanelStep(), "tutorial_step_26");
        yield return Do(DoTapEnterNormalRiftStep(), "tutorial_step_27");

        Unlock();
        // Bound only now that DoTapEnterNormalRiftStep has seen an operation in progress, so it is
        // the end of this one that is heard.
        RiftManager.E_RiftEnded += OnFirstOperationEnded;
        E_TutorialFinished.Raise();
        LogEvent("tutorial_step_28");
        FirebaseAnalyticsService.Instance.OrNone()?.LogCompleteTutorialEvent();
        HeroManager.localHero.OrNone()?.RemoveInvunerability();
    }

    /// <summary>The player may walk about until the step is done.</summary>
    Wait Play(IEnumerator<Wait> step, string marks)
    {
        // Happens as soon as Play is called. Hold takes the movement away again once the step is
        // done and logged, so the talk that follows finds the hero standing still.
        ToggleMovement(true);
        return Do(Hold());

        IEnumerator<Wait> Hold()
        {
            yield return Do(step, marks);
            ToggleMovement(false);
        }
    }

    Wait Do(IEnumerator<Wait> step, string marks)
    {
        return Do(Mark());

        IEnumerator<Wait> Mark()
        {
            yield return Do(step);
            // Reached only when the step has run to its end, so an event means done, not begun.
            LogEvent(marks);
        }
    }

    static void LogEvent(string name) => FirebaseAnalyticsService.Instance.OrNone()?.LogEvent(name);
}
