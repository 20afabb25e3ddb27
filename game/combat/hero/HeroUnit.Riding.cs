// When the hero may summon its vehicle, and leave it.
public sealed partial class HeroUnit
{
    /// <summary>Its vehicle comes without a charge, outside of operations and the arena. Duels are fought on foot.</summary>
    public bool MayRoam => super.VehicleData is { FreeRoam: true } && !IsNetworked;

    /// <summary>
    /// A missing or active vehicle and a dead hero end the call silently, as does too small a
    /// charge in vehicle mode. The cooldown is asked before the charge, so even a full one waits
    /// for it.
    /// </summary>
    public void ActivateSuper()
    {
        if (super.VehicleData is null || super.IsActive || IsDead) return;
        // The cast cuts off the fraction: 4.9 seconds left are shown as 4.
        if (super.IsOnCooldown) Refuse(Texts.Fill(CVLocalization.GetTranslation("OnCooldown"), ("TIME", (int)super.CooldownRemaining)));
        else if (Game.InVehicleMode ? super.currentSuper >= super.RequiredSuper : MayRoam)
            super.Activate(resuming: false, overrideRank: 0);
        else if (!Game.InVehicleMode) Refuse(CVLocalization.GetTranslation(IsNetworked ? "NoRideInDuel" : "NoFreeRoam"));
    }

    public void DeactivateSuper()
    {
        if (super.VehicleData is not null && super.CanDeactivate && super.IsActive) super.Deactivate();
    }

    /// <summary>
    /// Unlike DeactivateSuper, this does not ask CanDeactivate first.
    /// </summary>
    public void DeactivateSuperInstantly() => super.DeactivateInstantly();

    /// <summary>
    /// What is gained during a ride is dropped, not kept for later.
    /// </summary>
    public void AddSuper(float value)
    {
        if (!super.IsActive) super.AddSuper(value);
    }

    public void AddSuperPercentage(float fraction)
    {
        if (!super.IsActive) super.AddSuperPercentage(fraction);
    }

    /// <summary>
    /// Only the charge is granted; cooldown, death or a missing vehicle still stop it.
    /// </summary>
    public void DebugActivateSuper()
    {
        super.SetSuper(super.RequiredSuper);
        ActivateSuper();
    }

    static void Refuse(string text) => AlertModule.Instance.Show(text, AlertType.ERROR, 1);
}
