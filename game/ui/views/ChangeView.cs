/// <summary>Makes the button beside it lead to another view, or back.</summary>
public sealed class ChangeView : Component
{
    public bool goToPrevious;
    public bool addToStack = true;
    public viewName changeToView;
    public bool hideCurrent = true;

    public void OnButtonPress()
    {
        var views = ViewManager.instance;
        if (goToPrevious) views.GoToPreviousView();
        else if (views.CurrentView?.name != viewName.riftDetailScreen) views.ChangeView(changeToView, addToStack, hideCurrent);
        else StartAnew();
    }

    /// <summary>From a box that lies over a view, such as that of an offer, to another view: the box itself is nothing to come back to.</summary>
    public void PurchaseHelperShopButton()
    {
        var views = ViewManager.instance;
        if (views.TryGetPreviousView()?.name == viewName.riftDetailScreen)
        {
            addToStack = false;
            StartAnew();
        }
        else views.GoToPreviousView(() => views.ChangeView(changeToView));
    }

    protected override void OnCreated() => Get<Button>()?.Clicked.Bind(OnButtonPress);

    void StartAnew()
    {
        ViewManager.instance.ResetViews();
        ViewManager.instance.ChangeView(changeToView, addCurrentToStack: false);
    }
}
