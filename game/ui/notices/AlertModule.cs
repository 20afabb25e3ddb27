using Corvane.UI;

/// <summary>
/// The toast: one line that drops in at the top of the screen for some seconds, also while the game stands still. A new one takes the place of the old.
/// </summary>
public sealed class AlertModule : Component
{
    const float InTime = 0.2f, OutTime = 0.1f;

    static readonly Dictionary<AlertType, (Icon Icon, Color Color)> looks = new()
    {
        [AlertType.DEFAULT] = (Icons.Check, Style.Accent),
        [AlertType.WARNING] = (Icons.Warning, Style.Warm),
        [AlertType.ERROR] = (Icons.Close, Style.Danger),
    };

    public static AlertModule Instance { get; private set; } = null!;

    public Panel background = Parts.Panel(36);
    public ImageBox sign = new() { Size = new(36) };
    public Label textMessage = new() { TypeSize = Style.Body, Weight = TypeWeight.SemiBold, Color = Style.Text, FitsWidth = true, Size = new(0, 40) };
    public SoundData? showSFX, hideSFX;

    bool isShown;

    public static SceneObject Build()
    {
        var alert = new AlertModule { showSFX = App.Definitions.Find<SoundData>("toast_in"), hideSFX = App.Definitions.Find<SoundData>("toast_out") };
        var ground = alert.background;
        (ground.Spot, ground.Position, ground.Size, ground.FitsWidth) = (Spot.Top, new(0, 168), new(0, 72), true);
        (ground.Flow, ground.TakesTouch, ground.BorderWidth) = (new Row { Gap = 16, Padding = new(28, 0) }, false, 3);
        return new SceneObject("Alert", ground, new CoversSigns(), alert).With(new SceneObject("sign", alert.sign), new SceneObject("text", alert.textMessage));
    }

    /// <param name="own">A sign in place of the type's, where that would say something else: a beaten boss is no refusal.</param>
    public void Show(string text, AlertType alertType = AlertType.DEFAULT, float time = 2, Icon? own = null)
    {
        StopRoutines();
        textMessage.Text = text;
        (sign.Image, sign.Color) = looks[alertType];
        sign.Image = own ?? sign.Image;
        background.Border = sign.Color.WithAlpha(0.7f);
        isShown = true;
        Fold(1, InTime, Ease.OutBack);
        showSFX?.PlaySound();
        this.PerformActionAfterRealtimeDelay(Hide, time);
    }

    public void Hide()
    {
        if (!isShown) return;
        isShown = false;
        Fold(0, OutTime, Ease.InBack);
        hideSFX?.PlaySound();
    }

    protected override void OnCreated()
    {
        Instance = this;
        Place.LocalScale = new Vector3(1, 0, 1);
    }

    void Fold(float height, float seconds, Ease ease)
    {
        Place.StopTweens();
        Place.ScaleTo(new Vector3(1, height, 1), seconds).Ease(ease).RealTime();
    }
}
