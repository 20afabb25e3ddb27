using System.Text.Json;

namespace Corvane.Engine;

/// <summary>
/// What the player is told of by the desktop, at a set time, while it does something else. Each has a number of its own, and is kept over restarts.
/// Whoever plays at that time needs no reminder, and a program that does not run can give none: such a one is gone.
/// </summary>
public sealed class Reminders(Preferences preferences)
{
    const string Key = "reminders";

    Dictionary<int, Reminder>? all;
    DateTime next = DateTime.MinValue;

    Dictionary<int, Reminder> All => all ??= Read();

    public bool IsWaiting(int id) => All.TryGetValue(id, out var reminder) && reminder.At > App.Time.Utc;

    /// <summary>Takes the place of an earlier one with the same number. The channel names its kind, of which a desktop may be told to show none.</summary>
    public void Schedule(int id, DateTime at, string channel, string title, string text)
    {
        All[id] = new Reminder(at, channel, title, text);
        Write();
    }

    /// <summary>Gives the reminders whose time has come. The window calls it all the time.</summary>
    public void GiveDue(bool isPlayerAway)
    {
        if (App.Time.Utc < next) return;
        foreach (var (id, reminder) in All.Where(entry => entry.Value.At <= App.Time.Utc).ToArray())
        {
            All.Remove(id);
            if (isPlayerAway) App.Notifying?.Invoke(reminder.Channel ?? "", reminder.Title, reminder.Text);
        }
        Write();
    }

    Dictionary<int, Reminder> Read()
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<int, Reminder>>(preferences.Text(Key, "{}")) ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }

    void Write()
    {
        next = All.Count == 0 ? DateTime.MaxValue : All.Values.Min(reminder => reminder.At);
        preferences.Set(Key, JsonSerializer.Serialize(All));
    }

    sealed record Reminder(DateTime At, string? Channel, string Title, string Text);
}
