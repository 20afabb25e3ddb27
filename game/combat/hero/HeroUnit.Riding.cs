// When the hero may summon its vehicle, and leave it.
public sealed partial class HeroUnit
{
    public void ActivateSuper()
    {
        if (super.VehicleData is not { } vehicle || super.IsActive || IsDead) return;
        if (super.IsOnCooldown) Refuse(Texts.Fill(CVLocalization.GetTranslation("OnCooldown"), ("TIME", (int)super.CooldownRemaining)));
        else if (Game.InVehicleMode ? super.currentSuper >= super.RequiredSuper : vehicle.FreeRoam && !IsNetworked)
            super.Activate(resuming: false, overrideRank: 0);
        else if (!Game.InVehicleMode) Refuse(CVLocalization.GetTranslation("NoFreeRoam"));
    }

    public void DeactivateSuper()
    {
        if (super.VehicleData is not null && super.CanDeactivate && super.IsActive) super.Deactivate();
    }

    public void DeactivateSuperInstantly() => super.DeactivateInstantly();

    public void AddSuper(float value)
    {
        if (!super.IsActive) super.AddSuper(value);
    }

    public void AddSuperPercentage(float fraction)
    {
        if (!super.IsActive) super.AddSuperPercentage(fraction);
    }

    public void DebugActivateSuper()
    {
        super.SetSuper(super.RequiredSuper);
        ActivateSuper();
    }

    static void Refuse(string text) => AlertModule.Instance.Show(text, AlertType.ERROR, 1);
}
