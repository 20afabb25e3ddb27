/*
 * Shows a title and a text in a box with a button to close it. Callers reach it through Instance,
 * which OnCreated sets. Open fills both labels before it asks ViewManager for the change, and
 * hideCurrent: false leaves the view below in sight.
 */
using Corvane.UI;

/// <summary>Explains something over the view that it belongs to.</summary>
public sealed class InformationPopup : UIPanel
{
    public static readonly ViewPart Part = new(() => new InformationPopup().Build(), viewName.informationHelperView);

    public static InformationPopup Instance { get; private set; } = null!;

    public Label titleText = Parts.Text("", Style.Heading, weight: TypeWeight.Bold);
    public Label descriptionText = new() { TypeSize = Style.Body, Color = Style.Quiet, Wraps = true, FitsHeight = true, Across = Align.Start,
        LineHeight = 1.1f };

    /// <summary>
    /// Both strings are shown as they come, so callers pass text that is already translated.
    /// </summary>
    public void Open(string titleText, string descriptionText)
    {
        (this.titleText.Text, this.descriptionText.Text) = (titleText, descriptionText);
        ViewManager.instance.ChangeView(viewName.informationHelperView, hideCurrent: false);
    }

    protected override void OnCreated() => Instance = this;

    SceneObject Build() => Screens.Box(this, 840, new SceneObject("title", titleText), new SceneObject("text", descriptionText),
        Parts.Pair(Parts.Back("Close")));
}
