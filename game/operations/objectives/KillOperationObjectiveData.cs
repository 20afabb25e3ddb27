/// <summary>Beat so many enemies, whoever they are.</summary>
public class KillOperationObjectiveData : OperationObjectiveData
{
    /// <summary>
    /// Kills go on counting after the target is met, so the number shown is capped: a fifth kill
    /// with a target of 4 still reads 4.
    /// </summary>
    public override string GetDescription(DynamicTrackingObject objValue) => CVLocalization.GetTranslation("KillOperationObjective")
        .Replace("{[TARGET]}", Plain(objValue.TargetValue)).Replace("{[VALUE]}", AbilityData.GetValue(Math.Min(objValue.Value, objValue.TargetValue)));

    public override DynamicTrackingObject TrackObjective<T>(T payload)
    {
        // T may be any class, so the payload is checked here. Another kind gets the base tracker,
        // which is tied to no event.
        if (payload is not KillOperationObjectiveDataPayLoad range) return base.TrackObjective(payload);
        var tracker = new DynamicTrackingObject(this, RandomHelper.GetInRange(range.minEnemies, range.maxEnemies));
        UnitManager.SE_UnitDied += OnUnitDied;
        tracker.Tie(() => UnitManager.SE_UnitDied -= OnUnitDied);
        return tracker;

        void OnUnitDied(Unit unit) => tracker.SetValue(tracker.Value + 1);
    }
}
