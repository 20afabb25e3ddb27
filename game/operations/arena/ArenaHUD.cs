/*
 * Shows the running clock and enemy level while the arena view is open. Opening the panel finds
 * the current Arena, writes its values once and then follows its events; closing it stops that.
 * Let does both the subscribing and the unsubscribing.
 */
using Corvane.UI;

namespace _SCRIPTS.Arena;

/// <summary>The clock of the arena, the level of its enemies, and the way out.</summary>
public sealed class ArenaHUD : UIPanel
{
    const float ButtonSize = 92;

    static readonly ViewPart Part = new(() => new ArenaHUD().Build(), viewName.arenaView);

    public readonly Label timerLabel = new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, Color = Style.Text, Outline = Style.Ground.WithAlpha(0.6f),
        FitsWidth = true, Size = new(0, 76) };
    public readonly Label waveCounterLabel = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Warm, FitsWidth = true, Size = new(0, 36) };

    /// <summary>Whose clock it shows.</summary>
    public Arena? arena;

    /// <summary>
    /// Minutes aren't turned into hours: 125 seconds give 02:05, and 3700 give 61:40.
    /// </summary>
    public void UpdateTimerHud(int totalSeconds) => timerLabel.Text = $"{totalSeconds / 60:00}:{totalSeconds % 60:00}";
    public void UpdateEnemyLevelHud(int level) => waveCounterLabel.Text = level.ToString();

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // Must come before the field is replaced, as it lets go of the arena held from the last
        // opening.
        Let(go: false);
        arena = ArenaManager.Instance.OrNone()?.arena;
        if (arena is null) return;
        // The events only tell of changes, so the present values are written first. Without this
        // the labels would keep their old text until the next second or level.
        UpdateTimerHud((int)arena.arenaTime);
        // The same sum that the event carries: entered at level 1 and grown by 3, it shows 4.
        UpdateEnemyLevelHud(arena.CurrentLevel + arena.EnemyLevelIncrease);
        Let(go: true);
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        Let(go: false);
    }

    /// <summary>
    /// Handlers are removed before they are added, so repeated calls leave one subscription each,
    /// and removing one that isn't there does nothing. With no arena yet, there is nothing to do.
    /// </summary>
    void Let(bool go)
    {
        if (arena is null) return;
        arena.ArenaTimerIncreased -= UpdateTimerHud;
        arena.ArenaEnemyLevelIncreased -= UpdateEnemyLevelHud;
        if (!go) return;
        arena.ArenaTimerIncreased += UpdateTimerHud;
        arena.ArenaEnemyLevelIncreased += UpdateEnemyLevelHud;
    }

    SceneObject Build() => Screens.Display(this, Spot.TopRight, new(-36, 24), new(480, ButtonSize), null,
        new SceneObject("clock",
            new Element { Spot = Spot.Right, Position = new(-ButtonSize - 28, 0), Size = new(340, 76), Flow = new Row { Gap = 22, Along = Align.End } }).With(
            new SceneObject("level",
                new Panel { Size = new(0, 52), FitsWidth = true, Corner = 26, Color = Style.Panel.WithAlpha(0.72f), Border = Style.Line,
                Flow = new Row { Gap = 10, Padding = new(14, 0, 18, 0) }, TakesTouch = false }).With(
                new SceneObject("icon", new ImageBox { Image = Icons.Skull, Size = new(30), Color = Style.Warm }), new SceneObject("text", waveCounterLabel)),
            new SceneObject("time", timerLabel)),
        ExitGameModeButton.Build(new(-ButtonSize / 2, 0), ButtonSize));
}
