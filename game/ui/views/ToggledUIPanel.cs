/// <summary>A part of the display that folds between two sizes; what lies on it shrinks away with it.</summary>
public sealed class ToggledUIPanel : Component
{
    public required Element view;
    public List<Element> RectsToScale = [];
    public List<Label> TextToFade = [];
    public Vector2 HiddenDimensions, visibleDimensions;
    public float tweenTime = 0.2f;
    public Ease sizeEase = Ease.OutCubic;
    public bool isShown = true;

    public void TogglePanel()
    {
        if (isShown) HideView(); else ShowView();
    }

    public void ShowView() => Fold(true, visibleDimensions);
    public void HideView() => Fold(false, HiddenDimensions);

    void Fold(bool show, Vector2 size)
    {
        isShown = show;
        var end = show ? 1 : 0;
        view.SizeTo(size, tweenTime).Ease(sizeEase);
        foreach (var part in RectsToScale) part.Place.ScaleTo(end, tweenTime);
        foreach (var text in TextToFade) text.FadeTo(end, tweenTime);
    }
}
