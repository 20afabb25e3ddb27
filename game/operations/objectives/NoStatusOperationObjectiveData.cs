/// <summary>Clear the room without being burned, frozen, stunned, poisoned or cursed.</summary>
public sealed class NoStatusOperationObjectiveData : OperationObjectiveData
{
    public override string GetDescription(DynamicTrackingObject objValue) => BonusPrefix + CVLocalization.GetTranslation("NoStatusOperationObjective");

    public override DynamicTrackingObject TrackObjective(DynamicTrackingObject otherObjective)
    {
        var tracker = new DynamicTrackingObject(this, 0);
        HeroUnit.SE_AddStatusEffect += OnAddStatusEffect;
        tracker.Tie(() => HeroUnit.SE_AddStatusEffect -= OnAddStatusEffect);
        // The bonus is won with the main objective, provided that no effect came first: whichever
        // of the two events arrives first settles the tracker.
        otherObjective.E_OnComplete += tracker.OnComplete;
        return tracker;

        void OnAddStatusEffect(HeroUnit hero, bool isLocal)
        {
            // One effect is enough, even if it wears off before the room is cleared. Those on
            // heroes that are not local do not count.
            if (isLocal) tracker.OnFailed();
        }
    }
}
