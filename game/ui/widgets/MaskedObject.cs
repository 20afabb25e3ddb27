/// <summary>Shows an element only as far as it lies inside another one, which need not be above it.</summary>
public sealed class MaskedObject : Component
{
    /// <summary>What is cut off: the element on the same object, unless another is set.</summary>
    public Element? canvasRendererToClip;

    public void Initialize(Element maskRectTransform) => (canvasRendererToClip ?? Get<Element>()!).Mask = maskRectTransform;
}
