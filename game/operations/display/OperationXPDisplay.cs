/*
 * Shows progress towards the next level of the run as a bar with a level badge. It keeps no count
 * of its own: the static events of BuffXpManager tell it when to look, and the level and progress
 * are read from there or handed over. Gains move the bar; a new level also flashes levelUpPS and
 * punches the badge.
 */
using Corvane.UI;

/// <summary>How far it is to the next buff: a line along the foot of the screen, with the level of the run at its head.</summary>
public sealed class OperationXPDisplay : UIPanel
{
    const float Width = 620, FillTime = 0.1f, ShineTime = 0.7f;

    static readonly Color color = Color.Hex("#59F0C8");
    static readonly ViewPart Part = new(() => new OperationXPDisplay().Build(), viewName.riftView, viewName.arenaView);

    public readonly Label levelText = new() { Spot = Spot.All, TypeSize = Style.Small, Weight = TypeWeight.Bold, Color = Style.Ground };
    public readonly Bar slider = new() { Spot = Spot.Middle, Size = new(Width, 12), Color = color, LowerColor = Color.Lerp(color, Style.Rare, 0.5f),
        Ground = Style.Ground.WithAlpha(0.7f), Margin = 2 };

    /// <summary>Runs over the bar when a level is reached.</summary>
    public readonly Panel levelUpPS = new() { Spot = Spot.Middle, Size = new(Width + 12, 24), Corner = 12, Color = Color.White, Shadow = color,
        ShadowSize = 50, Opacity = 0, TakesTouch = false };

    /// <summary>
    /// The centred pivot puts the middle of the badge on the left end of the bar, and a corner of
    /// 21, half its size, makes it round.
    /// </summary>
    readonly Panel badge = new() { Spot = Spot.Left with { Pivot = new(0.5f) }, Size = new(42), Corner = 21, Color = color, Border = Style.Ground,
        BorderWidth = 3, TakesTouch = false };

    protected override void OnCreated()
    {
        BuffXpManager.SE_XP_Initialised += OnInitialised;
        BuffXpManager.SE_XP_Gained += OnGained;
        BuffXpManager.SE_Operation_Level_Up += OnLevelUp;
        // The manager may have been initialised before this panel existed, so the start state is
        // set without waiting for the event.
        OnInitialised();
    }

    /// <summary>
    /// The events are static and outlive the panel; a handler left behind would keep it in memory
    /// and write to destroyed elements.
    /// </summary>
    protected override void OnDestroyed()
    {
        BuffXpManager.SE_XP_Initialised -= OnInitialised;
        BuffXpManager.SE_XP_Gained -= OnGained;
        BuffXpManager.SE_Operation_Level_Up -= OnLevelUp;
    }

    SceneObject Build() => Screens.Display(this, Spot.Bottom, new(0, -6), new(Width, 42), null,
        new SceneObject("experience", slider), new SceneObject("shine", levelUpPS), new SceneObject("badge", badge).With(new SceneObject("level", levelText)));

    void OnInitialised()
    {
        levelText.Text = BuffXpManager.currentLevel.ToString();
        Fill(0);
    }

    /// <summary>
    /// The amount is ignored, because the bar shows the share of the current level, which the
    /// manager works out.
    /// </summary>
    void OnGained(int amount) => Fill(BuffXpManager.GetPercentageThroughCurrentLevel());

    void OnLevelUp(int level)
    {
        levelText.Text = level.ToString();
        levelUpPS.StopTweens();
        levelUpPS.Opacity = 1;
        levelUpPS.FadeTo(0, ShineTime).RealTime();
        badge.Place.StopTweens();
        // A punch that was cut short can leave the badge at an odd size, and the next one would
        // start from there.
        badge.Place.LocalScale = Vector3.One;
        badge.Place.PunchScale(new(0.7f), ShineTime, vibrato: 4).RealTime();
    }

    void Fill(float part)
    {
        // Gains can follow faster than FillTime; the bar then goes from where it is to the newest
        // value instead of chasing two.
        slider.StopTweens();
        slider.ValueTo(part, FillTime);
    }
}
