namespace Corvane;

/// <summary>
/// What an outskirt holds for those who come by. Whatever a player has emptied is there again after 20 hours, also when the game was closed meanwhile.
/// </summary>
sealed class DailyGoods(string place)
{
    const int MinutesToRefill = 20 * 60;

    int count;

    static int Now => (int)(App.Time.Utc - DateTime.UnixEpoch).TotalMinutes;

    /// <summary>Leaves out what is empty, and remembers what will be. Things come in the same order each time.</summary>
    public IEnumerable<SceneObject> Fill(IEnumerable<SceneObject> things)
    {
        foreach (var thing in things)
        {
            if (thing.Get<DamageableRewardObject>() is { } goods)
            {
                var mark = $"Emptied_{PlayfabManager.Instance.OrNone()?._playfabId}_{place}_{count++}";
                if (Now - App.Preferences.Whole(mark) is >= 0 and < MinutesToRefill) continue;
                goods.E_TakeDamage += _ =>
                {
                    if (goods.CurrentHp <= 0) App.Preferences.Set(mark, Now);
                };
            }
            yield return thing;
        }
    }
}
