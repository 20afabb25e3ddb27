namespace Corvane.UI;

/// <summary>
/// Declares what stands in one or more views: a whole screen, or a part of the display that several share. It is a static field of this type, in the folder of
/// whatever subsystem it belongs to, and is found by itself: <c>static readonly ViewPart Screen = new(() => new NewsPanel().Build(), viewName.newsView);</c>
/// The recipe's object carries a <see cref="ViewElement"/>, as all that <see cref="Screens"/> makes does.
/// </summary>
public sealed class ViewPart(Func<SceneObject> build, params viewName[] views)
{
    /// <summary>The views over play, which share most of their display.</summary>
    public static readonly viewName[] OverPlay = [viewName.mainView, viewName.riftView, viewName.arenaView, viewName.PvPView, viewName.TutorialView];

    static readonly Lazy<ViewPart[]> all = new(() => [.. StaticFields.Of<ViewPart>(typeof(ViewPart).Assembly)]);

    public static IReadOnlyList<ViewPart> All => all.Value;

    public IReadOnlyList<viewName> Views => views;

    /// <summary>The dialog that the part belongs to, if it is one.</summary>
    public modalViewName Modal { get; init; }

    /// <summary>Goes while somebody speaks, since the dialog lies where it is, and takes every touch.</summary>
    public bool GivesWayToDialogs { get; init; }

    /// <summary>Asked at the start of the game: whether the view has something to tell the player.</summary>
    public Func<bool>? IsWelcome { get; init; }

    public SceneObject Build() => build();
}
