/*
 * Links the entry card to ArenaManager: setup subscribes EnterSolo and teardown removes it, so the
 * two must stay paired or one tap would call it twice after reopening.
 */
namespace _SCRIPTS.Arena;

/// <summary>Offers the first arena that there is, and takes the player there.</summary>
public sealed class ArenaEntryViewController
{
    public readonly ArenaEntryModule[] arenaEntryModules = [new()];

    public void SetupEntryModules()
    {
        // With no manager or an empty list, the card stays unfilled and unsubscribed.
        if (ArenaManager.Instance.OrNone()?.data is not [var first, ..]) return;
        arenaEntryModules[0].Setup(first);
        arenaEntryModules[0].SoloEntryTapped += EnterSolo;
    }

    public void TearDownEntryModules()
    {
        foreach (var module in arenaEntryModules) module.SoloEntryTapped -= EnterSolo;
    }

    public void EnterSolo(ArenaData data) => ArenaManager.Instance.EnterSolo(data.arenaId);
}
