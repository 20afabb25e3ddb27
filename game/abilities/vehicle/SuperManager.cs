/// <summary>What kills are worth to the meter of the vehicle. It waits in the combo, grows with it, and is paid when the combo ends.</summary>
public static class SuperManager
{
    public const float comboGainPerKill = 0.1f;
    public const float superFromOrb = 25;

    /// <summary>Seconds in which a ride that has just begun is not broken off.</summary>
    public const float MinimumTimeBeforeDeactivation = 1.2f;

    /// <summary>The meter of the hero is full; raised once for each filling.</summary>
    public static Action? SE_SuperReady;

    /// <summary>The meter was raised by an amount, or set to one.</summary>
    public static Action<float>? SE_AddSuper, SE_SetSuper;

    /// <summary>The hero of this device has begun a ride, or ended it.</summary>
    public static Action<VehicleData, bool>? SE_SuperStateChange;

    public static float comboTotalSuper { get; private set; }

    /// <summary>The part of the total that only the combo has made.</summary>
    public static float comboBonusSuper { get; private set; }

    public static float GetComboMultiplier() => 1 + comboGainPerKill * ComboManager.comboCounter;

    public static void AddSuper(EnemyUnit u)
    {
        var charge = GetSuperForUnit(u);
        var total = charge * GetComboMultiplier();
        comboTotalSuper += total;
        comboBonusSuper += total - charge;
    }

    public static float GetSuperForUnit(EnemyUnit u) => u.rarity switch
    {
        EnemyRarity.Basic => 2,
        EnemyRarity.Pack => 5,
        EnemyRarity.ElitePack => 10,
        EnemyRarity.UltraPack => 15,
        EnemyRarity.Special => 20,
        _ => 1,
    };

    public static void ResetComboTotals()
    {
        HeroManager.localHero.OrNone()?.AddSuper(comboTotalSuper);
        comboTotalSuper = comboBonusSuper = 0;
    }
}
