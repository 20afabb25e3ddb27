/// <summary>Counts enemies killed in quick succession.</summary>
public sealed class ComboCounter : Component
{
    /// <summary>Seconds since the last kill, for all counters.</summary>
    static float x;

    public required Label comboLabel;
    public int currentCombo;

    /// <summary>Seconds without a kill that end the combo.</summary>
    public float timerReset = 2;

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
