/*
 * Swaps an error block with the waiting block that it is given. When PhotonManager gives up,
 * Explain writes the reason and shows the error; the button brings the waiting block back and
 * tries again.
 */
using Corvane.UI;

/// <summary>Says why the game does not come back by itself, and lets the player try again.</summary>
public sealed class ConnectionErrorPopup : Component
{
    /// <summary>Gives way to it.</summary>
    public required SceneObject waiting;

    readonly Label reason = new() { TypeSize = Style.Body, Color = Style.Text, Wraps = true, FitsHeight = true };
    SceneObject content = null!;
    bool isOver;

    /// <summary>
    /// Must run before the first event, since it creates the content that Show switches. The block
    /// starts inactive, so waiting is seen first.
    /// </summary>
    public SceneObject Build()
    {
        content = new SceneObject("error", new Element { FitsHeight = true, Flow = new Column { Gap = 28 } }) { IsActive = false }.With(
            new SceneObject("reason", reason), Parts.Pair(Parts.Button("Reconnect", TryReloadGame, isMain: true)));
        return new SceneObject("connection", new Element { FitsHeight = true, Flow = new Column() }, this).With(content);
    }

    public void TryReloadGame()
    {
        // Done before the attempt, so that a failure reported during it can still bring the error
        // back.
        Show(isError: false);
        // What this game knows of the player is old.
        if (isOver) App.StartAnew();
        else PhotonManager.Instance.Reconnect();
    }

    protected override void OnCreated() => PhotonManager.E_OnGaveUpReconnecting += Explain;
    protected override void OnDestroyed() => PhotonManager.E_OnGaveUpReconnecting -= Explain;

    void Explain(DisconnectCause cause)
    {
        // Only a lost connection can be resumed; after any other cause the button starts the game
        // anew.
        isOver = cause != DisconnectCause.Lost;
        reason.Text = CVLocalization.GetTranslation(cause switch
        {
            DisconnectCause.Replaced => "PlayedElsewhere",
            DisconnectCause.Forgotten => "AccountGone",
            _ => "NoConnection",
        });
        Show(isError: true);
    }

    void Show(bool isError) => (content.IsActive, waiting.IsActive) = (isError, !isError);
}
