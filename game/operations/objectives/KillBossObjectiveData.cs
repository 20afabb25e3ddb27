/// <summary>Beat the boss, and whoever came to its help.</summary>
public sealed class KillBossObjectiveData : OperationObjectiveData
{
    public override string GetDescription(DynamicTrackingObject objValue) => CVLocalization.GetTranslation("KillBossObjective");

    public override DynamicTrackingObject TrackObjective()
    {
        var tracker = new DynamicTrackingObject(this, 1);
        UnitManager.SE_UnitDied += OnUnitDied;
        tracker.Tie(() => UnitManager.SE_UnitDied -= OnUnitDied);
        return tracker;

        void OnUnitDied(Unit unit)
        {
            // The event does not tell the boss from its helpers, so the units left decide. If the
            // boss falls while two others stand, nothing happens; the death that finds the list
            // empty sets 1, which meets the target.
            if (UnitManager.Instance.activeUnits.Count == 0) tracker.SetValue(1);
        }
    }
}
