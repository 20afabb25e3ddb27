/*
 * Shows a level and its progress, with a second bar behind for what a gain would add. The bar in
 * front has a clear ground, so the preview shows through wherever it reaches farther. SetPreview
 * starts from ResetPreview, so repeated previews never add up, and nothing here changes progress
 * itself.
 */
using Corvane.UI;

/// <summary>A level with the way to the next one, and what a gain of experience would make of both.</summary>
public sealed class LevelBar(string term, Color color) : Component
{
    const float Seconds = 0.2f, PunchSeconds = 0.1f;

    public readonly Label level = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Size = new(64, 56) };
    public readonly Bar bar = new() { Spot = Spot.All, Color = Color.Lerp(color, Color.White, 0.15f), LowerColor = color, Ground = Color.Clear };
    public readonly Bar preview = new() { Size = new(0, 16), Color = Color.Lerp(color, Color.White, 0.65f), Ground = Style.Line };
    public readonly ImageBox levelUpIcon = new() { Image = Icons.Arrow, Size = new(30), Color = Style.Good, IsHidden = true };

    /// <summary>Whose level it is.</summary>
    public XP? progress;

    static readonly Vector3 punch = new(0.1f, 0.1f, 0);

    /// <summary>
    /// Full at the cap, empty without experience, and otherwise the fraction of the current level.
    /// Needs progress, which ResetPreview checks first.
    /// </summary>
    float Part => progress!.Level >= progress.Cap ? 1 : progress.xP == 0 ? 0 : progress.GetProgressFraction();

    public SceneObject Build() =>
        new SceneObject(term, new Element { Share = 1, Size = new(0, 64), Flow = new Row { Gap = 12 } }, this).With(
            new SceneObject("badge",
                new Panel { Size = new(64), Corner = 18, Color = Color.Lerp(Style.Ground, color, 0.35f), Border = color, TakesTouch = false })
                .With(new SceneObject("level", level)),
            new SceneObject("way", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 4 } }).With(
                Parts.Words(term, Style.Small, Style.Quiet, TypeWeight.SemiBold),
                new SceneObject("preview", preview).With(new SceneObject("bar", bar))),
            new SceneObject("up", levelUpIcon));

    /// <summary>Shows things as they are.</summary>
    public void ResetPreview()
    {
        Stop();
        if (progress is null) return;
        (preview.Value, level.Text) = (0, $"{progress.Level}");
        bar.ValueTo(Part, Seconds).RealTime();
    }

    /// <summary>
    /// Empties the bar at once, without a tween. Without progress the level's text is empty.
    /// </summary>
    public void Clear()
    {
        Stop();
        (bar.Value, level.Text) = (0, $"{progress?.Level}");
    }

    /// <summary>Shows what experience would bring, with the factor that all gains are subject to.</summary>
    public void SetPreview(int gain)
    {
        ResetPreview();
        if (progress is null || progress.Level >= progress.Cap) return;
        // Math.Round takes a half to the even neighbour: a factor of 1.5 on a gain of 3 makes 4.5,
        // which becomes 4.
        var info = progress.GetLevelGainInfo((int)Math.Round((double)GameBalancer.Instance.GetItemFusedXpMutliplier * gain));
        // Never above the cap: level 9 with 3 gained and a cap of 10 shows 10.
        var target = Math.Min(progress.Level + info.LevelsGained, progress.Cap);
        if (info.LevelsGained > 0)
        {
            // ResetPreview has just sent the bar towards the old progress, and that tween would
            // overwrite the value set next.
            bar.StopTweens();
            // In a new level all progress is gain, so the front bar is empty and the preview alone
            // shows it. At the cap the front bar is full and no preview follows.
            bar.Value = target == progress.Cap ? 1 : 0;
            Punch(target);
        }
        if (target < progress.Cap) preview.ValueTo(info.nextLevelPercentage, Seconds).RealTime();
    }

    /// <summary>Shows another level, and that it is one.</summary>
    public void Punch(int to)
    {
        level.Text = $"{to}";
        levelUpIcon.IsHidden = false;
        level.Place.PunchScale(punch, PunchSeconds).RealTime();
        levelUpIcon.Place.PunchScale(punch, PunchSeconds).RealTime();
    }

    void Stop()
    {
        bar.StopTweens();
        preview.StopTweens();
        foreach (var place in (ReadOnlySpan<Place>)[level.Place, levelUpIcon.Place])
        {
            place.StopTweens();
            // A punch stopped halfway would leave the place at the wrong size.
            place.LocalScale = Vector3.One;
        }
        levelUpIcon.IsHidden = true;
    }
}
