/*
 * A popup that names a completed quest for three seconds. It gives way at once when the quest
 * screen is the current view.
 */
using Corvane.UI;

/// <summary>Says which quest is complete.</summary>
public sealed class QuestPopupView : Popup
{
    const float Seconds = 3;

    static readonly Template Template = new(nameof(popupViewName.questCompleted), () =>
    {
        var made = new QuestPopupView().Build(Icons.Check, Style.Good, Seconds);
        made.Find("title")!.Add(new Wording("popup_questCompleted"));
        return made;
    });

    public override void Setup<T>(T data)
    {
        // Data of another type is ignored and leaves the description as it was.
        if (data is QuestBase quest) description.Text = quest.GetDescription();
    }

    /// <summary>Whoever opens the quests sees it there.</summary>
    protected override void OnFrame()
    {
        if (ViewManager.instance.CurrentView?.name == viewName.questView) uiElement.Hide();
    }
}
