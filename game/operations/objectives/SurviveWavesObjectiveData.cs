/// <summary>Beat so many waves.</summary>
public sealed class SurviveWavesObjectiveData : OperationObjectiveData
{
    const int MostWaves = 8;

    public int waves = 3;

    /// <summary>Operations that begin so many levels later have one more; 0 keeps them alike.</summary>
    public int levelsPerWave;

    /// <summary>
    /// The zero test comes first because the division would fail on it. With 3 waves, 10 levels per
    /// wave and a start at level 25, 25 / 10 gives 2 whole steps, so 5 waves; from level 50 on,
    /// MostWaves holds it at 8.
    /// </summary>
    public int Waves => levelsPerWave == 0 ? waves : Math.Min(MostWaves, waves + StartingLevel / levelsPerWave);

    static int StartingLevel => RiftManager.Instance.OrNone()?.CurrentOperationData?.GetStartingLevel() ?? 1;

    public override string GetDescription(DynamicTrackingObject objValue) => CVLocalization.GetTranslation("SurviveWavesOperationObjective")
        .Replace("{[VALUE]}", AbilityData.GetValue(objValue.Value)).Replace("{[TARGET]}", Plain(objValue.TargetValue));

    public override DynamicTrackingObject TrackObjective()
    {
        var tracker = new DynamicTrackingObject(this, Waves);
        TimedWaveSpawner.SE_OnWaveComplete += OnWaveComplete;
        // The handler is a named local function, so the very one added to the static event can be
        // taken off again.
        tracker.Tie(() => TimedWaveSpawner.SE_OnWaveComplete -= OnWaveComplete);
        return tracker;

        void OnWaveComplete() => tracker.SetValue(tracker.Value + 1);
    }
}
