/*
 * Guards the deletion of the account behind three typed words. The field and the Delete button
 * both lead to OnDeleteButtonPress, which compares the text with the current word and moves
 * deleteCount on. After the third match Finale hands over to PlayfabManager. Opening and closing
 * the panel both start again at the first word.
 */
using Corvane.UI;

/// <summary>Deletes the account for good, once the player has typed three words one after another.</summary>
public sealed class DeleteAccountPopup : UIPanel
{
    static readonly ViewPart Part = new(() => new DeleteAccountPopup().Build(), viewName.deleteAccountView);

    /// <summary>How many words have been confirmed.</summary>
    public static int deleteCount;

    public readonly string[] words = ["DELETE", "ACCOUNT", "CONFIRM"];
    public readonly Label wordText = new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, Color = Style.Danger, Size = new(0, 80) };

    public TextField inputField = null!;

    public void OnDeleteButtonPress()
    {
        // The text must match exactly, capitals included. A wrong entry changes neither the count
        // nor the text.
        if (inputField.Text == words[deleteCount]) OnConfirmDeletOnce();
        inputField.TakeFocus();
    }

    public void OnConfirmDeletOnce()
    {
        deleteCount++;
        if (deleteCount < words.Length)
        {
            ShowWord();
            return;
        }
        // Finale must run before Restart, because it acts only while deleteCount still stands at
        // 3.
        Finale();
        // Should the server refuse, it begins with the first word again.
        Restart();
    }

    public void OnCancelButtonPress() => deleteCount = 0;

    public void Finale()
    {
        if (deleteCount >= words.Length) PlayfabManager.Instance.Finale();
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        Restart();
        inputField.TakeFocus();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        Restart();
    }

    void Restart()
    {
        deleteCount = 0;
        ShowWord();
    }

    /// <summary>
    /// Needs deleteCount below 3, or the index runs off the array. The field is emptied so that
    /// each word has to be typed afresh.
    /// </summary>
    void ShowWord() => (wordText.Text, inputField.Text) = (words[deleteCount], "");

    SceneObject Build()
    {
        var field = Parts.Field("", _ => OnDeleteButtonPress()).Wide();
        inputField = field.GetBelow<TextField>(withInactive: true)!;
        var cancel = Parts.Back("Cancel");
        cancel.Get<CVButton>()!.Clicked.Bind(OnCancelButtonPress);
        return Screens.Box(this, 1000,
            Parts.Words(nameof(viewName.deleteAccountView), Style.Heading, weight: TypeWeight.Bold),
            Parts.Words("DeleteAccount_text", color: Style.Quiet, wraps: true),
            new SceneObject("word", wordText), field, Parts.Pair(cancel, Parts.Button("Delete", OnDeleteButtonPress, isRepeated: true)));
    }
}
