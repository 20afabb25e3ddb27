/*
 * Types words into the popup that deletes the account: wrong or interrupted sequences must leave
 * the game running, and the full sequence must quit it and remove the account on the server.
 */
namespace Corvane.Tests;

public sealed class DeleteAccountTests : BackendTest
{
    [Fact]
    public void Only_the_three_words_in_turn_delete_the_account()
    {
        StartGame();
        var player = Gateway._playfabId;
        var popup = new DeleteAccountPopup { inputField = new TextField() };
        App.Scenes.Add(new SceneObject("popup", popup).With(new SceneObject("field", popup.inputField)));

        foreach (var typed in new[] { "delete", "DELETE", "CONFIRM", "ACCOUNT" }) Type(typed);
        // Cancelling also forgets the words typed so far.
        popup.OnCancelButtonPress();
        Type("CONFIRM");
        Assert.False(App.IsQuitting);

        foreach (var word in popup.words) Type(word);
        App.RunFor(0.1f);
        Assert.True(App.IsQuitting);
        using var database = new Corvane.Server.Database(ServerData);
        // False means that no account with this id was left to change.
        Assert.False(Corvane.Server.Accounts.SetBanned(database, player, false));

        void Type(string text)
        {
            popup.inputField.Text = text;
            popup.OnDeleteButtonPress();
        }
    }
}
