/// <summary>Small help for elements of the canvas.</summary>
public static class UIExtensions
{
    /// <summary>Brings an element of a scroll view to the middle of its height, as far as the content reaches. Content that is seen whole stays.</summary>
    public static void ScrollToCeneter(this ScrollView scrollRect, Element target) => scrollRect.Centre(target);
}
