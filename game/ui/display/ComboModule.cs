/*
 * Follows two events of ComboManager. Each increment runs UpdateDisplay, which unfolds the panel
 * through Show if no combo is running, then refills the bars and lets them drain. Completion runs
 * Hide, which folds the panel at once or starts CountdownRoutine to count up the earned percentage
 * and fold later. The same labels serve both phases, so a new combo has to stop whatever the last
 * one left running.
 */
using Corvane.UI;

/// <summary>
/// Counts the kills of a combo and shows how long it still lives. When it is over, it counts up what the combo was worth to the vehicle's meter, and folds
/// away.
/// </summary>
public sealed class ComboModule : UIPanel
{
    const float FoldTime = 0.1f, UnfoldTime = 0.2f, SecondsAfterCount = 2;

    /// <summary>The whole count takes so long, and no step of it is shorter than a picture of the slowest common screen.</summary>
    const float CountTime = 0.4f, ShortestStep = 1 / 60f;

    static readonly ViewPart Part = new(() => new ComboModule().Build(), viewName.riftView, viewName.arenaView);

    public readonly Label comboText = Words(Style.Display, 104, Style.Text), comboLabel = Words(Style.Body, 40, Style.Text),
        superText = Words(Style.Body, 42, Style.Legendary);
    public readonly Bar fillBar1 = MakeBar(300, 12), fillBar2 = MakeBar(220, 8), fillBar3 = MakeBar(140, 6);
    public SoundData? showSFX, hideSFX;
    public Vector3 punchScale = new(0.35f, 0.35f, 0);
    public float duration = 0.25f, elasticity = 0.6f;
    public int vibrato = 6;
    public Color comboColor = Style.Legendary;

    /// <summary>A combo runs.</summary>
    public bool isShowing;

    readonly Bar[] fillBars;
    Routine? countdownRoutine;

    /// <summary>
    /// Filled in the constructor because a field initialiser cannot refer to other instance fields.
    /// </summary>
    public ComboModule() => fillBars = [fillBar1, fillBar2, fillBar3];

    static bool IsSuperReady => HeroManager.localHero.OrNone() is { super.IsReady: true };

    static string MultiplierLine => IsSuperReady ? "" : $"x<uppercase>{Short(SuperManager.GetComboMultiplier())} {CVLocalization.GetTranslation("SUPER")}";

    SceneObject Build()
    {
        (showSFX, hideSFX) = (App.Definitions.Find<SoundData>("combo_start"), App.Definitions.Find<SoundData>("combo_end"));
        return Screens.Display(this, Spot.TopRight, new(-48, 196), new(300, 250), new Column { Gap = 6, Across = Align.End },
            new SceneObject("number", comboText), new SceneObject("caption", comboLabel),
            new SceneObject("time", fillBar1), new SceneObject("time", fillBar2), new SceneObject("time", fillBar3),
            new SceneObject("super", superText));
    }

    public void Show(string superText, string comboText, float time)
    {
        // A count or a delayed fold from the last combo may still be pending; it would overwrite
        // the new number or close the panel during the new combo.
        StopRoutines();
        Place.StopTweens();
        Place.ScaleTo(Vector3.One, UnfoldTime).Ease(Ease.OutBack);
        showSFX?.PlaySound();
        (this.superText.Text, this.comboText.Text) = (superText, comboText);
        isShowing = true;
    }

    /// <summary>A kill was counted.</summary>
    public void UpdateDisplay()
    {
        var kills = ComboManager.comboCounter;
        if (!isShowing) Show(MultiplierLine, kills.ToString(), ComboManager.timeout);
        // Hide has switched the bars off after the last combo.
        SwitchBars(true);
        foreach (var bar in fillBars)
        {
            // Each kill starts the bars from full. The linear ease keeps their length in
            // proportion to the time left: with a timeout of 4 seconds, 0.75 remains after one.
            bar.StopTweens();
            bar.Value = 1;
            bar.ValueTo(0, ComboManager.timeout).Ease(Ease.Linear);
        }
        (superText.Text, comboText.Text, comboLabel.Text) = (MultiplierLine, kills.ToString(), CVLocalization.GetTranslation("COMBO"));
        comboText.Color = comboLabel.Color = Color.White;
        Punch();
    }

    /// <summary>No other kill came in time. What the combo has won is not paid yet.</summary>
    public void Hide()
    {
        // More than the whole meter shows as 100. A share below 1 leaves the number empty at
        // first, until the routine writes its first step.
        var shown = Math.Clamp(GetEarnedPercentage(), 0, 100);
        (superText.Text, comboText.Text, comboLabel.Text) = ("", shown >= 1 ? Percentage(shown) : "", CVLocalization.GetTranslation("SUPER"));
        comboText.Color = comboLabel.Color = comboColor;
        Punch();
        countdownRoutine?.Stop();
        countdownRoutine = null;
        SwitchBars(false);
        // With the super ready or nothing earned there is nothing to count, so the texts are
        // emptied and the panel folds without delay.
        if (IsSuperReady || shown == 0)
        {
            superText.Text = comboText.Text = comboLabel.Text = "";
            Fold();
        }
        else countdownRoutine = StartRoutine(CountdownRoutine(shown));
        hideSFX?.PlaySound();
        isShowing = false;
    }

    public IEnumerator<Wait> CountdownRoutine(float percentage)
    {
        // From 1 percent up it counts in ones: 20 takes 20 pauses of 0.02 seconds, 0.4 in all.
        // Above 24 the shortest step takes over, so 100 needs about 1.7 seconds. Smaller shares go
        // in tenths, one every 0.1 seconds.
        var (step, pause) = percentage >= 1 ? (1f, MathF.Max(CountTime / percentage, ShortestStep)) : (0.1f, 0.1f);
        var counter = 0f;
        // Time still to wait, carried from step to step. With a pause of 0.02 and a frame of 0.05
        // it falls to -0.03, so the next step brings it to -0.01 and does not wait.
        var left = 0f;
        while (percentage > counter)
        {
            // Rounding to hundredths keeps the error of repeated additions from building up. The
            // last step may pass the target: 12.4 ends at 13.
            counter = MathF.Round((counter + step) * 100) / 100;
            comboText.Text = Percentage(counter);
            // A picture that came late is made up for by the next steps.
            for (left += pause; left > 0; left -= App.Time.Delta) yield return Wait.NextFrame;
        }
        Punch();
        // Lets the punch finish first. With the default duration the fold begins 0.25 + 0.2 + 2 =
        // 2.45 seconds after the count.
        yield return Wait.Seconds(duration + 0.2f);
        Fold().Delay(SecondsAfterCount);
    }

    protected override void OnCreated()
    {
        ComboManager.E_ComboComplete += Hide;
        ComboManager.E_ComboIncrement += UpdateDisplay;
        // Starts folded, with the same flat scale that Fold ends on.
        Place.LocalScale = new Vector3(1, 0, 1);
        // What is left of the time stays at the edge of the screen.
        foreach (var bar in fillBars) bar.Place.LocalRotation = Turn.Euler(0, 0, 180);
    }

    protected override void OnDestroyed()
    {
        ComboManager.E_ComboComplete -= Hide;
        ComboManager.E_ComboIncrement -= UpdateDisplay;
    }

    /// <summary>
    /// Rounds the points, not the percentage: 12.4 points of 60 become 12, which is 20 percent.
    /// Without a hero, a vehicle or a positive requirement it is 0, which also avoids dividing by
    /// zero.
    /// </summary>
    static float GetEarnedPercentage() =>
        HeroManager.localHero.OrNone()?.super is { VehicleData: not null, RequiredSuper: > 0 and var required }
            ? MathF.Round(SuperManager.comboTotalSuper) / required * 100 : 0;

    /// <summary>
    /// Gives back the tween so that the caller can delay it.
    /// </summary>
    Tween Fold() => Place.ScaleTo(new Vector3(1, 0, 1), FoldTime).Ease(Ease.InBack);

    void SwitchBars(bool areOn)
    {
        foreach (var bar in fillBars) bar.IsHidden = !areOn;
    }

    void Punch()
    {
        // A punch cut off midway leaves an odd scale, so the next one starts from one again.
        comboText.Place.StopTweens();
        comboText.Place.LocalScale = Vector3.One;
        comboText.Place.PunchScale(punchScale, duration, vibrato, elasticity);
    }

    static string Percentage(float value) => $"+{Short(value)}%";

    /// <summary>Without the digits that are only noise.</summary>
    static string Short(float value) => value.ToString("G7");

    static Label Words(float size, float height, Color color) =>
        new() { Size = new(300, height), TypeSize = size, Weight = TypeWeight.Bold, Color = color, Across = Align.End, Outline = Style.Ground.WithAlpha(0.85f),
            OutlineWidth = 5 };

    static Bar MakeBar(float width, float height) => new() { Size = new(width, height), Color = Style.Accent, Ground = Style.Ground.WithAlpha(0.55f) };
}
