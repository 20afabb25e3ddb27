using Corvane.UI;

/// <summary>Helps in the very first operation: it wakes the pillar for the hero, and lends it a vehicle for the fight. Later on nobody needs it.</summary>
public sealed class SuperBot : VendorBot
{
    const int FirstOperation = 1, Rank = 5;
    const float SecondsToThink = 1.4f, SecondsToRide = 1;

    /// <summary>The talk has been had.</summary>
    public bool complete;

    public MiniBossPortal portal = null!;

    /// <summary>What it lends.</summary>
    public VehicleData data = null!;

    internal static SceneObject Build(MiniBossPortal portal)
    {
        var bot = new SuperBot { Name = "Bluebell", portal = portal, data = App.Definitions.Find<VehicleData>("vehicle_ironclad")! };
        return Build(bot, LootBots.Bluebell, Offer("Talk", Icons.Talk, bot.Talk));
    }

    public void Talk()
    {
        if (complete) return;
        complete = true;
        _interactPad.InteractionIsEnabled = false;
        ActionManager.RemoveItem(_interactPad);
        StartRoutine(Help());
    }

    protected override void OnCreated()
    {
        if (RiftManager.Instance.OrNone() is not { CurrentOperationData.id: FirstOperation })
        {
            Object.IsActive = false;
            return;
        }
        portal.Actions.Clear();
        portal.TriggerCollider.IsEnabled = false;
    }

    IEnumerator<Wait> Help()
    {
        HeroManager.localHero!.DeactivateSuper();
        yield return Wait.For(StartRoutine(Say("super_bot_1", "super_bot_2", "super_bot_3")));
        yield return Wait.Seconds(SecondsToThink);
        portal.Activate();
        yield return Wait.Seconds(SecondsToRide);
        if (RiftManager.Instance.IsLeaving || HeroManager.localHero.OrNone() is not { IsDead: false, super: var super }) yield break;
        super.Equip(data.localItemID);
        super.Activate(resuming: false, overrideRank: Rank);
    }
}
