/// <summary>Clear the room without losing any health.</summary>
public sealed class NoDamageOperationObjectiveData : OperationObjectiveData
{
    public override string GetDescription(DynamicTrackingObject objValue) => BonusPrefix + CVLocalization.GetTranslation("NoDamageOperationObjective");

    public override DynamicTrackingObject TrackObjective(DynamicTrackingObject otherObjective)
    {
        // Value and target are both 0, so SetValue(0) would complete it at once; only the two
        // events below may settle it.
        var tracker = new DynamicTrackingObject(this, 0);
        HeroUnit.E_TakeHealthDamage += OnTakeHealthDamage;
        tracker.Tie(() => HeroUnit.E_TakeHealthDamage -= OnTakeHealthDamage);
        // Damage taken earlier has already failed the tracker, and OnComplete then returns without
        // effect.
        otherObjective.E_OnComplete += tracker.OnComplete;
        return tracker;

        void OnTakeHealthDamage(HeroUnit hero, bool isLocal, float amount)
        {
            if (isLocal) tracker.OnFailed();
        }
    }
}
