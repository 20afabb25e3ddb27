using Corvane.UI;

/// <summary>Says below the hero's health what kind of place it is in.</summary>
public sealed class PlayerLocationView : UIPanel
{
    static readonly ViewPart Part = new(() => new PlayerLocationView().Build(), Corvane.viewName.mainView);

    public readonly Label locationLabel = new() { TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Color = Style.Text, FitsWidth = true, Size = new(0, 30),
        Outline = Style.Ground.WithAlpha(0.7f), OutlineWidth = 3 };

    SceneObject Build() => Screens.Display(this, Spot.TopLeft, new(164, 106), new(400, 30), new Row { Gap = 8, Along = Align.Start },
        new SceneObject("sign", new ImageBox { Image = Icons.Marker, Size = new(18), Color = Style.Accent }), new SceneObject("place", locationLabel));

    protected override void OnStart()
    {
        base.OnStart();
        AreaManager.E_OnPlayerLocationChanged += OnPlayerLocationChanged;
        Object.Add(new OnLanguageChanged { changeEvent = new Signal().Bind(ShowPlace) });
        ShowPlace();
    }

    protected override void OnDestroyed() => AreaManager.E_OnPlayerLocationChanged -= OnPlayerLocationChanged;

    void ShowPlace() => OnPlayerLocationChanged(AreaManager.CurrentLocation);

    void OnPlayerLocationChanged(AreaManager.PlayerLocation playerLocation) => locationLabel.Text = AreaManager.LocationTypeToString(playerLocation);
}
