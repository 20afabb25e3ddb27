using Corvane.UI;

/// <summary>Opens a page of the web in the player's browser. It goes onto a button, with an address from the content.</summary>
public sealed class ButtonToExternalLink : Component
{
    public required string linkString;

    protected override void OnCreated() => Get<CVButton>()!.Clicked.Add(OnButtonPress);

    void OnButtonPress() => App.Browsing?.Invoke(linkString);
}
