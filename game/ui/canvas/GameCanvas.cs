using Corvane.UI;

namespace Corvane;

/// <summary>
/// Everything that is drawn over the world, from back to front: notices in the world, the bars above and below, the views, popups, the bars beside them, the
/// toast, and what blocks touches.
/// All <see cref="ViewPart"/>s are put together here, and views that have none yet show a plain panel.
/// </summary>
public static class GameCanvas
{
    public static readonly Template Template = new("Canvas", Build);

    static SceneObject Build()
    {
        var views = new ViewManager { safeArea = new SafeArea(), viewBlocker = Blocker() };
        var frame = new MainCanvas();
        var area = views.overallSafeAreaParent = new SceneObject("Views", new Element { Spot = Spot.All }, views.safeArea);
        AddViews(views, area);
        var messages = new NotificationPopupView();
        views.notificationView = messages;
        area.With(messages.Build());
        return new SceneObject("Canvas", new MasterCanvas(), new Element { Spot = Spot.All }, frame, views).With(
            NotifLayer.Build(), Bar(frame.topBar, Spot.TopEdge), Bar(frame.bottomBar, Spot.BottomEdge), area, Bar(frame.leftBar, Spot.LeftEdge),
            Bar(frame.rightBar, Spot.RightEdge),
            ChosenFrame.Build(), AlertModule.Build(), views.viewBlocker, PhotonPropertyDisplay.Build());
    }

    static void AddViews(ViewManager views, SceneObject area)
    {
        views.views = [.. Enum.GetValues<viewName>().Select(name => new ViewManager.View(name))];
        foreach (var (part, built) in ViewPart.All.Select(part => (part, Built: part.Build())).OrderBy(made => made.Built.Get<Element>()!.Order))
        {
            area.With(built);
            var element = built.Get<ViewElement>()
                ?? throw new InvalidOperationException($"{built} is part of {string.Join(", ", part.Views)}, but has no {nameof(ViewElement)}");
            if (part.Modal != modalViewName.none) views.AddToModal(part.Modal, element);
            if (part.GivesWayToDialogs) views.wayOfDialogs.Add(element);
            var coversWorld = built.Get<UIPanel>() is { disableMainCamera: true };
            if (coversWorld) built.Add(new FillsHeight());
            // What lies over the display has the arrow keys for itself.
            if (built.Get<Element>()!.Order is > 0 and var order) built.Add(new ButtonKeys { IsBox = order > 1 });
            foreach (var name in part.Views)
            {
                var view = views.views.Find(view => view.name == name)!;
                view.elements.Add(element);
                view.IsWelcome ??= part.IsWelcome;
                if (coversWorld) views.restrictPerView.Add(name);
            }
        }
    }

    static SceneObject Bar(UIBarVisual bar, Spot edge) => new("Bar", new Panel { Spot = edge, Color = Style.Ground, IsHidden = true }, bar);

    static SceneObject Blocker() => new("Touch Blocker", new Element { Spot = Spot.All, TakesTouch = true }) { IsActive = false };
}
