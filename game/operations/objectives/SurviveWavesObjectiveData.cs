using Corvane;

/// <summary>Beat so many waves.</summary>
public sealed class SurviveWavesObjectiveData : OperationObjectiveData
{
    public int waves = 3;

    public int Waves => waves;

    public override string GetDescription(DynamicTrackingObject objValue) => CVLocalization.GetTranslation("SurviveWavesOperationObjective")
        .Replace("{[VALUE]}", AbilityData.GetValue(objValue.Value)).Replace("{[TARGET]}", Plain(objValue.TargetValue));

    public override DynamicTrackingObject TrackObjective()
    {
        var tracker = new DynamicTrackingObject(this, waves);
        TimedWaveSpawner.SE_OnWaveComplete += OnWaveComplete;
        tracker.Tie(() => TimedWaveSpawner.SE_OnWaveComplete -= OnWaveComplete);
        return tracker;

        void OnWaveComplete() => tracker.SetValue(tracker.Value + 1);
    }
}
