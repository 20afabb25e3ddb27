using Corvane.UI;

/// <summary>Asks the player to rate the game on its page. Whoever does not want to be asked is left alone for good.</summary>
public sealed class RateUsPanel : UIPanel
{
    const string RatingKey = "appRating";

    static readonly ViewPart Part = new(() => new RateUsPanel().Build(), viewName.rateUsView);

    public static RateUsPanel Instance { get; private set; } = null!;

    public bool CanShowPanel { get; private set; }

    public void Show()
    {
        if (CanShowPanel) ViewManager.instance.ChangeView(viewName.rateUsView, hideCurrent: false);
    }

    public void OpenStorePageClicked()
    {
        GoToStore.GoToStorePage();
        ViewManager.instance.GoToPreviousView();
    }

    public void NeverAskAgainClicked()
    {
        CanShowPanel = false;
        App.Preferences.Set(RatingKey, "false");
        ViewManager.instance.GoToPreviousView();
    }

    protected override void OnCreated()
    {
        Instance = this;
        CanShowPanel = bool.TryParse(App.Preferences.Text(RatingKey, "true"), out var canShow) && canShow;
    }

    SceneObject Build()
    {
        // The question comes by itself. Whoever still presses Enter for the prizes before it is not to land on a page outside of the game.
        var rate = new CVButton();
        rate.Clicked.Bind(OpenStorePageClicked);
        return Screens.Box(this, 980, Parts.Words("RateUs", Style.Heading, weight: TypeWeight.Bold),
            Parts.Words("RateUs_text", color: Style.Quiet, wraps: true),
            Parts.Pair(Parts.Button("NeverAsk", NeverAskAgainClicked), Parts.Back("NotNow"),
                Parts.MainButton(rate, new SceneObject("icon", new ImageBox { Image = Icons.Star, Color = Style.Ground, Size = new(36) }),
                    Parts.Words("RateNow", Style.Body, Style.Ground, TypeWeight.Bold))));
    }
}
