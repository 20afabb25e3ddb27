/// <summary>Reach a combo before the room is cleared.</summary>
public sealed class ComboOperationObjectiveData : OperationObjectiveData
{
    /// <summary>The target lies between them, the upper end excluded.</summary>
    public int minCombo = 5, maxCombo = 8;

    public override string GetDescription(DynamicTrackingObject objValue) =>
        BonusPrefix + CVLocalization.GetTranslation("ComboOperationObjective").Replace("{[VALUE]}", AbilityData.GetValue(objValue.TargetValue));

    public override DynamicTrackingObject TrackObjective(DynamicTrackingObject otherObjective)
    {
        var tracker = new DynamicTrackingObject(this, MathF.Min(RandomHelper.GetInRange(minCombo, maxCombo), MostWithin(otherObjective)));
        ComboManager.E_ComboIncrement += OnComboIncremented;
        ComboManager.E_ComboComplete += OnComboComplete;
        tracker.Tie(() =>
        {
            ComboManager.E_ComboIncrement -= OnComboIncremented;
            ComboManager.E_ComboComplete -= OnComboComplete;
        });
        otherObjective.E_OnComplete += tracker.OnFailed;
        return tracker;

        void OnComboIncremented() => tracker.SetValue(tracker.Value + 1);
        void OnComboComplete() => tracker.Value = 0;
    }

    /// <summary>A room that is cleared with the fourth enemy has no place for a combo of six.</summary>
    static float MostWithin(DynamicTrackingObject room) => room.Data is KillOperationObjectiveData ? MathF.Max(1, room.TargetValue - 1) : float.MaxValue;
}
