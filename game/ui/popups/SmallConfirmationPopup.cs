using Corvane.UI;

/// <summary>A question that the player answers with yes or no: the first answer counts. It may give up after a while.</summary>
public sealed class SmallConfirmationPopup : Popup
{
    const float SecondsToAnswer = 8, SecondsToSimulate = 1;

    public static readonly Template Template = new(nameof(popupViewName.smallConfirmation), () =>
    {
        var popup = new SmallConfirmationPopup { AcceptableViews = [viewName.riftView, viewName.mainView, viewName.arenaView, viewName.socialView] };
        var (accept, decline) = (Parts.Button("Accept", popup.OnAcceptButtonPress, isMain: true), Parts.Button("Decline", popup.OnDeclineButtonPress));
        decline.Add(new KeyTouch { Key = Key.Escape });
        (popup.acceptText, popup.declineText) = (accept.GetBelow<Label>()!, decline.GetBelow<Label>()!);
        return popup.Build(Icons.Question, Style.Accent, seconds: 0, Parts.Pair(decline, accept));
    });

    public Action? acceptAction, declineAction;

    Label acceptText = null!, declineText = null!;
    bool isAnswered;

    public override void Setup(string title, string description, Action? acceptAction, Action? declineAction)
    {
        base.Setup(title, description, acceptAction, declineAction);
        (this.acceptAction, this.declineAction) = (acceptAction, declineAction);
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) this.PerformActionAfterDelay(OnAcceptButtonPress, SecondsToSimulate);
    }

    /// <summary>The time runs from now on, as it does for whoever has asked, and not from when the player sees the question.</summary>
    public void Setup(string title, string description, Action? acceptAction, Action? declineAction, bool hideAfterTime)
    {
        Setup(title, description, acceptAction, declineAction);
        if (hideAfterTime) this.PerformActionAfterDelay(GiveUp, SecondsToAnswer);
    }

    /// <summary>For a question that a screen asks: its answers say what they do, each by its term, and the arrow keys, which else walk, lead to them.</summary>
    public void NameAnswers(string accept, string decline)
    {
        (acceptText.Text, declineText.Text) = (CVLocalization.GetTranslation(accept), CVLocalization.GetTranslation(decline));
        Object.Add(new ButtonKeys { IsBox = true });
    }

    public void OnAcceptButtonPress() => Answer(acceptAction);
    public void OnDeclineButtonPress() => Answer(declineAction);

    void Answer(Action? action)
    {
        if (isAnswered) return;
        isAnswered = true;
        action?.Invoke();
        uiElement.Hide();
    }

    /// <summary>Nobody waits for the answer any more.</summary>
    public void GiveUp()
    {
        if (uiElement.IsShown) Answer(null);
        else if (!isAnswered) Object.Destroy();
    }
}
