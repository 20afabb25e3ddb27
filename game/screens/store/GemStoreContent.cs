using Corvane.UI;

/// <summary>The store of gems. The first that are paid for are some more, and a sign says so.</summary>
public sealed class GemStoreContent() : StoreContent("GEM_STORE")
{
    /// <summary>Tells of the bonus, above the tiles.</summary>
    public SceneObject crystalBonusObject = Parts.Words("FirstGemsBonus", color: Style.Accent, weight: TypeWeight.SemiBold);

    public override void OnModulesShown()
    {
        base.OnModulesShown();
        ShowBonus();
    }

    protected override void OnStart()
    {
        base.OnStart();
        PlayfabManager.E_PurchaseGemPack += ShowBonus;
        ShowBonus();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        PlayfabManager.E_PurchaseGemPack -= ShowBonus;
    }

    void ShowBonus()
    {
        RefreshModules();
        crystalBonusObject.IsActive = PlayfabManager.Instance.OrNone() is { CanAdvertiseForFirstPurchaseExtras: true };
    }
}
