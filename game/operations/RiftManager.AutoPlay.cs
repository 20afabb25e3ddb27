// For development: operations that play themselves. Rooms and screens go on by themselves while the flag is set.
public sealed partial class RiftManager
{
    const float SlowestAutoPlay = 1, FastestAutoPlay = 4, SecondsInHub = 8;

    /// <summary>Enough for a full bag to fuse, and for the next operation.</summary>
    const int EnergyInHub = 500;

    public static bool ContinueSimulation;

    /// <summary>Operations with a higher id are left to the player.</summary>
    public static int MaxOperationSimulationLevel = 60;

    public float simulationTimeScale = SlowestAutoPlay;

    public void SetSimulationTimeScale() => TimeScaler.SetTimeScale(simulationTimeScale);

    public void IncreaseSimTimeScale() => Simulate(simulationTimeScale * 2, goesOn: true);
    public void DecreaseSimTimeScale() => Simulate(simulationTimeScale / 2, goesOn: false);

    /// <summary>The bag comes first, and leads on from there. Nobody is there who would wait for energy.</summary>
    public IEnumerator<Wait> HandleOutsideRift()
    {
        yield return Wait.Seconds(SecondsInHub);
        TimeScaler.ResetTime();
        if (CurrencyManager.Instance.Energy < EnergyInHub)
            CurrencyManager.Instance.AddCurrency(CurrencyManager.ENERGY_ID, EnergyInHub, "", instantPush: true, logAnalytics: false);
        ViewManager.instance.ChangeView(viewName.inventoryView);
    }

    void Simulate(float timeScale, bool goesOn)
    {
        simulationTimeScale = Math.Clamp(timeScale, SlowestAutoPlay, FastestAutoPlay);
        SetSimulationTimeScale();
        ContinueSimulation = goesOn;
    }
}
