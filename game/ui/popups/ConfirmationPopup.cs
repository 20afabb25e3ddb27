using Corvane.UI;

/// <summary>A question over the view that asks it. The answer's action closes the box, by going back or on; an answer without an action just closes it.</summary>
public sealed class ConfirmationPopup : UIPanel
{
    const float SecondsToSimulate = 1;

    public static readonly ViewPart Part = new(() => new ConfirmationPopup().Build(), viewName.confirmationView);

    public static ConfirmationPopup Instance { get; private set; } = null!;

    public Action? acceptAction, declineAction;
    public Label textMessage = new() { TypeSize = Style.Heading, Weight = TypeWeight.SemiBold, Wraps = true, FitsHeight = true };

    public void Open(string text, Action? acceptAction = null, Action? declineAction = null)
    {
        (textMessage.Text, this.acceptAction, this.declineAction) = (text, acceptAction, declineAction);
        ViewManager.instance.ChangeView(viewName.confirmationView, hideCurrent: false);
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) StartRoutine(SimulateAccepting());
    }

    public void OnAcceptButtonPress() => Answer(acceptAction);
    public void OnDeclineButtonPress() => Answer(declineAction);

    protected override void OnCreated() => Instance = this;

    SceneObject Build()
    {
        var no = Parts.Button("No", OnDeclineButtonPress);
        no.Add(new KeyTouch { Key = Key.Escape });
        return Screens.Box(this, 840, new SceneObject("text", textMessage), Parts.Pair(no, Parts.Button("Yes", OnAcceptButtonPress, isMain: true)));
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
