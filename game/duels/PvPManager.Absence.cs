// A game that is out of sight stands still: nothing can hurt its hero. Whoever stays away has left the duel.
public sealed partial class PvPManager
{
    const float LongestAbsence = 10;

    Routine? absence;
    DateTime awaySince;

    void OnPlayerPropertiesUpdate(RealtimePlayer player, IReadOnlyDictionary<string, object?> changes)
    {
        if (IsMatch && !player.IsLocal && changes.ContainsKey(MasterClientHandler.PausedKey)) FollowAbsence(player);
    }

    /// <summary>Nobody is left to let go of the trigger, so that is done here.</summary>
    void FollowAbsence(RealtimePlayer opponent)
    {
        absence?.Stop();
        if (!opponent.Properties.ContainsKey(MasterClientHandler.PausedKey)) return;
        GetOtherPlayerManager()?.heroUnit.heroShooting.ShootingHeld = false;
        absence = this.PerformActionAfterDelay(() => TakeLives(opponent), LongestAbsence);
    }

    /// <summary>The opponent has won by now, though this hero has not fallen often enough.</summary>
    void OnPaused(bool isPaused)
    {
        if (isPaused) awaySince = App.Time.Utc;
        else if (IsMatch && !matchComplete && (App.Time.Utc - awaySince).TotalSeconds > LongestAbsence) CountAsLost();
    }
}
