/// <summary>A part of the display whose pictures and texts shrink away before it does, and grow back before it.</summary>
public sealed class ToggledUIView : Component
{
    const float PartTime = 0.15f, WholeTime = 0.2f;

    public required SceneObject view;
    public bool isBusy;
    public bool isShown = true;
    public bool isInitialized;

    /// <summary>A press while it folds does nothing.</summary>
    public void ToggleMiniQuestView()
    {
        isInitialized = true;
        if (isBusy) return;
        isBusy = true;
        StartRoutine(Fold(!isShown));
    }

    IEnumerator<Wait> Fold(bool show)
    {
        var end = show ? 1 : 0;
        var parts = new List<Element>();
        view.CollectBelow(parts);
        foreach (var part in parts)
            if (part.Object != view && part is ImageBox or Label) part.Place.ScaleTo(end, PartTime);
        yield return Wait.Seconds(PartTime);
        yield return Wait.For(view.Place.ScaleTo(end, WholeTime));
        (isBusy, isShown) = (false, show);
    }
}
