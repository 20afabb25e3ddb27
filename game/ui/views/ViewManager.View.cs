namespace Corvane;

public sealed partial class ViewManager
{
    /// <summary>
    /// A screen as the player sees it: what is shown together. An element may belong to several views, and stays where one follows the other.
    /// </summary>
    public sealed class View(viewName name, params ReadOnlySpan<ViewElement> elements)
    {
        public readonly viewName name = name;
        public readonly List<ViewElement> elements = [.. elements];
        public bool isCurrentlyDisplayed;

        /// <summary>Whether the view has something to tell at the start of the game; see <see cref="ShowWelcomeStack"/>.</summary>
        public Func<bool>? IsWelcome;
    }
}
