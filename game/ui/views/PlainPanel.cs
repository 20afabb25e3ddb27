using Corvane.UI;

/// <summary>Stands in for every view that has no screen of its own yet: it says which one it is, and leads back.</summary>
public sealed class PlainPanel : UIPanel
{
    readonly Label name = Parts.Text("", Style.Heading, weight: TypeWeight.Bold);

    public SceneObject Build() => Screens.Box(this, 720, new SceneObject("name", name), Parts.Words("ComingSoon", color: Style.Quiet), Parts.Pair(Parts.Back()));

    /// <summary>From one such view to another the panel stays open.</summary>
    protected override void OnCreated() => ViewManager.instance.ViewBecameCurrentView += view => name.Text = CVLocalization.GetTranslation(view.ToString());
}
