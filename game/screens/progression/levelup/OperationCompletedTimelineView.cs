/*
 * Shows how far the season's trophies have come towards the next prize. Build lays out the row;
 * Setup is a routine that must be started by its caller. It writes texts and prize at once, then
 * pops in the gains one after the other, and last fills the bar. When no step is left, a check
 * mark takes the place of the prize and the bar is full.
 */
using Corvane.UI;

/// <summary>The next prize of the season's track, how far it is, and what was gained just now. It can be seen wherever trophies are won.</summary>
public sealed class OperationCompletedTimelineView : Component
{
    const float TileSize = 112, PopTime = 0.2f, FillTime = 0.3f, SecondsToGains = 1;

    public readonly Bar slider = new() { Size = new(0, 20), Color = Color.Lerp(Style.Warm, Color.White, 0.2f), LowerColor = Style.Warm, Ground = Style.Line };
    public readonly Label additionalCurrenyRequired = new() { TypeSize = Style.Small, Color = Style.Quiet, Across = Align.Start, Share = 1, Size = new(0, 34) };
    public readonly Label currentCurrencyLabel = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 38) };
    public readonly Label trohpiesGained = Gain(Style.Warm), coinsGained = Gain(Style.Legendary);
    public readonly ImageBox completedImage = new() { Size = new(TileSize), Image = Icons.Check, Color = Style.Good };

    readonly SceneObject prize = new("prize", new Element { Size = new(TileSize) });

    /// <summary>No prize is left to be reached.</summary>
    public bool HasCompletedTimeline { get; private set; }

    public SceneObject Build() => new SceneObject("next reward", new Element { Size = new(0, TileSize), Flow = new Row { Gap = 24 } }, this).With(
        new SceneObject("way", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 10 } }).With(
            Parts.Row(new SceneObject("sign", new ImageBox { Image = Icons.Trophy, Size = new(34), Color = Style.Warm }),
                new SceneObject("trophies", currentCurrencyLabel),
                new SceneObject("trophies gained", trohpiesGained), new SceneObject("coins gained", coinsGained),
                new SceneObject("left", additionalCurrenyRequired)),
            new SceneObject("bar", slider)),
        prize, new SceneObject("done", completedImage) { IsActive = false });

    /// <summary>Shows the way to the next prize, and lets what was gained come in before.</summary>
    public IEnumerator<Wait> Setup(int trGained, int coGained, int crsGained)
    {
        // A fill still running from an earlier call would go on moving the bar after it has been
        // set to zero.
        slider.StopTweens();
        slider.Value = 0;
        // Both gains are reset before the manager is looked for, so old amounts do not stay in
        // view if the routine ends early.
        SetDefaults(trohpiesGained, trGained);
        SetDefaults(coinsGained, coGained);
        if (CurrencyManager.Instance.OrNone() is null) yield break;
        var trophies = TimelineManager.GetCurrentCurrency(TimelineViewType.paragon);
        var steps = TimelineManager.GetPrizesOfType(TimelineViewType.paragon);
        // Takes the first step that costs more than the trophies owned, which relies on steps in
        // ascending order. A step that costs exactly that much counts as reached.
        var next = steps.FirstOrDefault(step => step.CurrencyRequired > trophies);
        HasCompletedTimeline = next is null;
        currentCurrencyLabel.Text = trophies.ToString("N0");
        additionalCurrenyRequired.Text = next is null ? CVLocalization.GetTranslation("all_rewards_reached")
            : Texts.Fill(CVLocalization.GetTranslation("until_next_reward"), ("AMOUNT", next.CurrencyRequired - trophies));
        (prize.IsActive, completedImage.Object.IsActive) = (next is not null, next is null);
        // A finished track is full from the start instead of after the gains.
        if (next is null) slider.Value = 1;
        prize.Fill<Prize>(next is null ? [] : [next.Prize], reward => RewardModule.Still(reward, TileSize));

        // One pause serves both gains; without any gain the bar starts moving right away.
        if (trGained > 0 || coGained > 0) yield return Wait.RealSeconds(SecondsToGains);
        if (trGained > 0) yield return Wait.For(Pop(trohpiesGained));
        if (coGained > 0) yield return Wait.For(Pop(coinsGained));
        // The bar measures the stretch between two steps, not the whole track. With steps at 100
        // and 200, 150 trophies give (150 - 100) / (200 - 100) = 0.5. Before the first step the
        // stretch starts at 0, so 30 of 100 give 0.3. The cast keeps whole numbers from being
        // divided down to 0, and since next lies above the trophies and previous does not, the
        // divisor is positive.
        var previous = steps.LastOrDefault(step => step.CurrencyRequired <= trophies)?.CurrencyRequired ?? 0;
        slider.ValueTo(next is null ? 1 : (float)(trophies - previous) / (next.CurrencyRequired - previous), FillTime).RealTime();
    }

    /// <summary>
    /// Hides a gain of zero or less and shrinks the label to nothing, from where Pop lets it grow.
    /// A tween left over from an earlier call is stopped first, as it would scale the label up
    /// again.
    /// </summary>
    static void SetDefaults(Label label, int gained)
    {
        label.Text = $"+{gained}";
        label.Object.IsActive = gained > 0;
        label.Place.StopTweens();
        label.Place.LocalScale = default;
    }

    /// <summary>
    /// Returns the tween so that the caller can wait for its end before the next gain starts.
    /// </summary>
    static Tween Pop(Label label)
    {
        SoundManager.Instance.OrNone()?.PlaySound(SoundManager.REWARD_SOUNDS.COINS, hasRandomVolume: true, hasRandomPitch: true, volume: 1, pitch: 1);
        return label.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
    }

    static Label Gain(Color color) => new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = color, FitsWidth = true, Size = new(0, 38) };
}
