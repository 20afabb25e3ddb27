using Corvane.UI;

/// <summary>Counts enemies killed in quick succession, where no vehicle is won by it: in operations and in the arena there is more to tell.</summary>
public sealed class ComboCounter : Component
{
    /// <summary>Seconds since the last kill, for all counters.</summary>
    static float x;

    static readonly ViewPart Part = new(Build, Corvane.viewName.mainView);

    public required Label comboLabel;
    public int currentCombo;

    /// <summary>Seconds without a kill that end the combo.</summary>
    public float timerReset = 2;

    static SceneObject Build()
    {
        var label = new Label { Size = new(320, 56), TypeSize = Style.Heading, Weight = TypeWeight.Bold, Across = Align.End,
            Outline = Style.Ground.WithAlpha(0.8f),
            OutlineWidth = 4 };
        return Screens.Display(new UIPanel(), Spot.TopRight, new(-48, 150), new(320, 56), null,
            new SceneObject("combo", label, new ComboCounter { comboLabel = label }));
    }

    protected override void OnStart() => UnitManager.SE_UnitDied += Count;
    protected override void OnDestroyed() => UnitManager.SE_UnitDied -= Count;

    protected override void OnFrame()
    {
        if (currentCombo == 0 || (x += App.Time.Delta) < timerReset) return;
        (currentCombo, x, comboLabel.Text) = (0, 0, "");
    }

    void Count(Corvane.Unit unit)
    {
        comboLabel.Place.StopTweens();
        comboLabel.Place.LocalScale = Vector3.One;
        comboLabel.Place.PunchScale(new Vector3(0.2f), 0.1f, vibrato: 4, elasticity: 0.5f);
        x = 0;
        comboLabel.Text = $"{CVLocalization.GetTranslation("Combo")} {++currentCombo}";
    }
}
