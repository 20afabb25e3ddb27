/*
 * Shows one objective and keeps its text, tick and opacity in step with a tracker. Setup moves the
 * subscriptions from the old tracker to the new one. Completion and failure show at once, while
 * value changes just set isStale, and OnFrame rewrites the text at a limited rate.
 */
using Corvane.UI;

/// <summary>The line of one objective: it follows the tracker that it was given last, ticks it off, or grows faint.</summary>
public sealed class OperationObjectiveModule : Component
{
    const float TickTime = 0.2f;

    /// <summary>A clock changes in every frame; nobody reads that fast.</summary>
    const float SecondsBetweenTexts = 0.1f;

    public readonly Label objectiveText = new() { TypeSize = Style.Small, FitsWidth = true, Size = new(0, 34), Color = Style.Text };
    public readonly ImageBox completeTick = new() { Image = Icons.Check, Color = Style.Good, Size = new(30) };
    public float defaultAlpha = 1, failedAlpha = 0.4f;
    public bool allowUpdate = true;

    DynamicTrackingObject? objValue;
    bool isStale;
    float sinceText;

    public SceneObject Build() => new SceneObject("objective", new Element { FitsWidth = true, Size = new(0, 36), Flow = new Row { Gap = 12 } }, this).With(
        new SceneObject("text", objectiveText), new SceneObject("tick", completeTick));

    public void Setup(DynamicTrackingObject? objValue)
    {
        // Has to come before objValue is replaced, or the old tracker would keep calling this
        // line.
        LetGo();
        this.objValue = objValue;
        Object.IsActive = objValue is not null;
        if (objValue is null) return;
        objValue.E_OnComplete += OnComplete;
        objValue.E_OnFailed += OnFailed;
        objValue.E_ValueUpdated += OnValueUpdated;
        // The tracker may already have failed or been completed when it is handed over, and its
        // events would not tell of that again, so the state is read here.
        objectiveText.Opacity = objValue.Failed ? failedAlpha : defaultAlpha;
        completeTick.Object.IsActive = objValue.Completed;
        Refresh();
    }

    /// <summary>
    /// Also called by ObjectiveDisplay when the language changes, since the description has to be
    /// fetched anew. Does nothing without a tracker.
    /// </summary>
    public void Refresh()
    {
        if (objValue is not null) objectiveText.Text = objValue.Data.GetDescription(objValue);
    }

    /// <summary>Comes in after a moment.</summary>
    public void PopIn(float delay)
    {
        Place.StopTweens();
        Place.LocalScale = Vector3.Zero;
        Place.ScaleTo(1, TickTime).Ease(Ease.OutBack).Delay(delay);
    }

    protected override void OnFrame()
    {
        sinceText += App.Time.Delta;
        // The time runs on while nothing changes, so the first change after a quiet spell shows in
        // the next frame. At 50 frames a second, a value that changes in each frame is written
        // about every fifth.
        if (!isStale || sinceText < SecondsBetweenTexts) return;
        (isStale, sinceText) = (false, 0);
        Refresh();
    }

    protected override void OnDestroyed() => LetGo();

    void OnComplete()
    {
        completeTick.Object.IsActive = true;
        var tick = completeTick.Object.Place;
        tick.StopTweens();
        tick.LocalScale = Vector3.Zero;
        tick.ScaleTo(1, TickTime).Ease(Ease.OutBack);
    }

    void OnFailed() => objectiveText.Opacity = failedAlpha;

    /// <summary>
    /// With allowUpdate off a change is not marked, but a mark already set stays and is still
    /// written.
    /// </summary>
    void OnValueUpdated() => isStale |= allowUpdate;

    void LetGo()
    {
        if (objValue is null) return;
        objValue.E_OnComplete -= OnComplete;
        objValue.E_OnFailed -= OnFailed;
        objValue.E_ValueUpdated -= OnValueUpdated;
    }
}
