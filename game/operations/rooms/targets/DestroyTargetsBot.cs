/*
 * Sets up a robot whose Talk action runs one routine: it ends the hero's super, speaks, starts the
 * room if that has not happened yet, then activates the super anew and widens the view. The room's
 * IsInitialized chooses between the long talk and the short one, so later talks only renew the
 * super.
 */
using Corvane.UI;

/// <summary>Explains the targets, and calls the hero's vehicle as often as one asks.</summary>
public sealed class DestroyTargetsBot : VendorBot
{
    const float SecondsToView = 1, WideView = 1.3f, ViewTime = 0.3f;

    public DestroyTargetsRoom room = null!;

    internal static SceneObject Build(DestroyTargetsRoom room)
    {
        var bot = new DestroyTargetsBot { Name = "Magpie", room = room };
        return Build(bot, LootBots.Magpie, Offer("Talk", Icons.Talk, bot.Talk));
    }

    public void Talk() => StartRoutine(TalkAndRide());

    IEnumerator<Wait> TalkAndRide()
    {
        HeroManager.localHero!.DeactivateSuper();
        if (room.IsInitialized) yield return Wait.For(StartRoutine(Say("destroyTargets_DS_bot_3")));
        else
        {
            yield return Wait.For(StartRoutine(Say("destroyTargets_DS_bot_1", "destroyTargets_DS_bot_2")));
            room.Initialize();
        }
        // The hero is looked up again, as it may have died or gone during the talk; a super
        // already running is left alone.
        if (HeroManager.localHero.OrNone() is not { IsDead: false, super: { IsActive: false } super }) yield break;
        super.Activate(resuming: false, overrideRank: 0);
        yield return Wait.Seconds(SecondsToView);
        MainFollowCamera.Instance.OrNone()?.SetCamDistance(WideView, ViewTime);
    }
}
