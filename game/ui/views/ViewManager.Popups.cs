namespace Corvane;

// What is shown beside the views: popups and notifications, each from a queue of its own and one at a time, and the one modal view.
public sealed partial class ViewManager
{
    /// <summary>What is fitted to the screen; popups are made below it.</summary>
    public SceneObject? overallSafeAreaParent;

    public readonly List<ModalView> modalViews = [];
    public Notification? notificationView;

    /// <summary>What is not shown beside a modal view.</summary>
    internal readonly List<ViewElement> wayOfDialogs = [];

    readonly Queue<Popup> popupQueue = [];
    readonly Queue<notificationViewName> notificationQueue = [];

    /// <summary>The popup whose turn it is, waiting or shown.</summary>
    Popup? currentPopup;

    /// <summary>The message that is shown now.</summary>
    notificationViewName? _currentNotificationView;

    public ModalView? currentModalView { get; private set; }

    public void ShowQuestCompletedPopup<T>(T quest) => Make<Popup>(popupViewName.questCompleted)?.Setup(quest);
    public void ShowRiftCompletedPopup() => Make<Popup>(popupViewName.riftCompleted)?.Setup();
    public void ShowSeasonLevelUpPopup() => Make<Popup>(popupViewName.seasonLevelUp)?.Setup();

    /// <summary>Tells of a level of whoever has one: a class of the hero, or the player.</summary>
    public void ShowLevelUpPopup<T>(T leveled) => Make<Popup>(popupViewName.levelUp)?.Setup(leveled);

    public void ShowBonusObjectiveCompleteUpPopup() => Make<Popup>(popupViewName.bonusComplete)?.Setup();

    public SmallConfirmationPopup? ShowSmallConfirmationPopup(string title, string description, Action? acceptAction = null, Action? declineAction = null,
        bool hideAfterTime = false)
    {
        var question = Make<SmallConfirmationPopup>(popupViewName.smallConfirmation);
        question?.Setup(title, description, acceptAction, declineAction, hideAfterTime);
        return question;
    }

    /// <summary>Shows one of the short messages, unless the player reads it already or is about to.</summary>
    public void ShowNotificationPopup(notificationViewName viewName)
    {
        if (_currentNotificationView != viewName && !notificationQueue.Contains(viewName)) notificationQueue.Enqueue(viewName);
    }

    /// <summary>Takes away what only tells of something, and would lie across a choice. A question stays until it is answered.</summary>
    public void HideNews()
    {
        AlertModule.Instance.Hide();
        if (currentPopup.OrNone() is { uiElement.HidesAfter: > 0 } popup) popup.uiElement.Hide();
    }

    /// <summary>Shows a modal view in place of the one that is there.</summary>
    public void ShowModalView(modalViewName modalViewName, bool instantAction = false)
    {
        var former = currentModalView;
        HideCurrentModal(instantAction);
        if (modalViews.Find(modal => modal.name == modalViewName) is not { } next) return;
        currentModalView = next;
        if (instantAction || former is null) ShowModal(next, instantAction);
        else this.PerformActionAfterDelay(() =>
        {
            // It may have been hidden meanwhile.
            if (currentModalView == next) ShowModal(next, instantAction);
        }, Longest(former.elements, element => element.OutTime));
    }

    public void HideCurrentModal(bool instantAction = false)
    {
        if (currentModalView is null) return;
        foreach (var element in currentModalView.elements) element.Hide(instantAction);
        currentModalView = null;
        foreach (var element in wayOfDialogs)
            if (CurrentView?.elements.Contains(element) == true) element.Show();
    }

    public void ShowModal(ModalView view, bool instantAction)
    {
        foreach (var element in wayOfDialogs) element.Hide();
        foreach (var element in view.elements) element.Show(instantAction);
        currentModalView = view;
    }

    internal void AddToModal(modalViewName name, ViewElement element)
    {
        var modal = modalViews.Find(modal => modal.name == name);
        if (modal is null) modalViews.Add(modal = new ModalView(name));
        modal.elements.Add(element);
    }

    void ServeQueues()
    {
        if (currentPopup is null && popupQueue.TryDequeue(out var popup)) StartRoutine(ShowPopup(popup));
        if (_currentNotificationView is null && notificationView.Exists() && notificationQueue.TryDequeue(out var name))
            ShowNotification(notificationView, name);
    }

    /// <summary>Makes a popup and lets it wait. One without a template is left out, and the others go on.</summary>
    T? Make<T>(popupViewName name) where T : Popup
    {
        if (App.Templates.Find(name.ToString())?.Create(overallSafeAreaParent).Get<T>() is { } popup)
        {
            popupQueue.Enqueue(popup);
            return popup;
        }
        Log.Error($"There is no popup {name}");
        return null;
    }

    /// <summary>The next one waits until this one is gone, whether it was seen or gave up before.</summary>
    IEnumerator<Wait> ShowPopup(Popup popup)
    {
        currentPopup = popup;
        while (popup.Exists() && popup.HasAcceptableViews && (CurrentView is null || !popup.AcceptableViews.Contains(CurrentView.name)))
            yield return Wait.Seconds(SecondsBetweenLooks);
        yield return Wait.EndOfFrame;
        if (popup.Exists())
        {
            popup.uiElement.OutFinished += popup.Object.Destroy;
            popup.uiElement.Show();
            // A question is answered by the same keys.
            if (popup.uiElement.HidesAfter == 0) App.Touches.Keys.ForgetChosen();
            yield return Wait.Until(() => popup.IsGone);
        }
        currentPopup = null;
    }

    void ShowNotification(Notification box, notificationViewName name)
    {
        _currentNotificationView = name;
        box.Setup(name);
        box.uiElement.OutFinished += Finish;
        box.uiElement.Show();

        void Finish()
        {
            box.uiElement.OutFinished -= Finish;
            _currentNotificationView = null;
        }
    }
}
