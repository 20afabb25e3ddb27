/*
 * Templates for popups with fixed wording: the enum name is both what ViewManager.Make finds them
 * by and the stem of their terms.
 */
using Corvane.UI;

/// <summary>The popups that only say what has happened.</summary>
static class OccasionPopups
{
    /// <summary>
    /// Above 0, so HideNews may take them away; 0 marks a question.
    /// </summary>
    const float Seconds = 3;

    static readonly Template Rift = Plain(popupViewName.riftCompleted, Icons.Check, Style.Legendary);
    static readonly Template Bonus = Plain(popupViewName.bonusComplete, Icons.Gift, Style.Accent);

    static Template Plain(popupViewName name, Icon icon, Color color) => new(name.ToString(), () =>
    {
        var made = new Popup().Build(icon, color, Seconds);
        // Popup.Build names both objects; riftCompleted gives popup_riftCompleted and
        // popup_riftCompleted_text.
        made.Find("title")!.Add(new Wording($"popup_{name}"));
        made.Find("text")!.Add(new Wording($"popup_{name}_text"));
        return made;
    });
}
