using Corvane.UI;

/// <summary>
/// A question over the view that asks it. The answer's action closes the box, by going back or on; an answer without an action just closes it.
/// </summary>
public sealed class ConfirmationPopup : UIPanel
{
    const float SecondsToSimulate = 1;

    public static readonly ViewPart Part = new(() => new ConfirmationPopup().Build(), viewName.confirmationView);

    SceneObject yes = null!, no = null!;

    public static ConfirmationPopup Instance { get; private set; } = null!;

    public Action? acceptAction, declineAction;
    public Label textMessage = new() { TypeSize = Style.Heading, Weight = TypeWeight.SemiBold, Wraps = true, FitsHeight = true };

    /// <summary>The answers may say what they do, each by its term.</summary>
    public void Open(string text, Action? acceptAction = null, Action? declineAction = null, string accept = "Yes", string decline = "No")
    {
        (yes.GetBelow<Label>()!.Text, no.GetBelow<Label>()!.Text) = (CVLocalization.GetTranslation(accept), CVLocalization.GetTranslation(decline));
        (textMessage.Text, this.acceptAction, this.declineAction) = (text, acceptAction, declineAction);
        ViewManager.instance.ChangeView(viewName.confirmationView, hideCurrent: false);
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) StartRoutine(SimulateAccepting());
    }

    public void OnAcceptButtonPress() => Answer(acceptAction);
    public void OnDeclineButtonPress() => Answer(declineAction);

    protected override void OnCreated() => Instance = this;

    SceneObject Build()
    {
        // Whoever is asked would lose something, and so the safe answer is the bright one.
        (yes, no) = (Parts.Button("Yes", OnAcceptButtonPress), Parts.Button("No", OnDeclineButtonPress, isMain: true));
        no.Add(new KeyTouch { Key = Key.Escape });
        return Screens.Box(this, 840, new SceneObject("text", textMessage), Parts.Pair(yes, no));
    }

    /// <summary>Something else may have come over the question meanwhile, and is answered first.</summary>
    IEnumerator<Wait> SimulateAccepting()
    {
        yield return Wait.Seconds(SecondsToSimulate);
        yield return Wait.Until(() => ViewManager.instance.CurrentView?.name == viewName.confirmationView && !ViewManager.IS_IN_TRANSITION);
        OnAcceptButtonPress();
    }

    static void Answer(Action? action)
    {
        if (action is null) ViewManager.instance.GoToPreviousView();
        else action();
    }
}
