/*
 * Shows a grid with a small place for each unit of bag capacity and fills the places in bag order.
 * One second of real time after the start, Setup adds the missing places and calls UpdateDisplay,
 * which can then be called alone when just the contents change.
 */
using Corvane.UI;

/// <summary>The bag at a glance: a place for everything that fits into it, and what is there.</summary>
public sealed class InventoryDisplay : Component
{
    const int Columns = 6;
    const float SecondsToSetup = 1, GrowTime = 0.2f;

    public readonly List<InventoryModule> modules = [];

    readonly SceneObject grid =
        new("grid", new Element { FitsHeight = true, Flow = new Grid { Cell = new(InventoryModule.Size), Columns = Columns, Gap = 10 } });

    public SceneObject Build()
    {
        var ground = Parts.Panel();
        ground.Flow = new Column { Padding = new(43, 28), Gap = 18 };
        return new SceneObject("bag", ground, this).With(Parts.Words("Bag", weight: TypeWeight.Bold), grid);
    }

    public void Setup()
    {
        // Counts from the places that exist: with 20 of them and a capacity of 24 it adds 4. A
        // lower capacity removes none.
        for (var i = modules.Count; i < InventoryManager.Instance.capacity; i++)
        {
            var module = new InventoryModule();
            modules.Add(module);
            grid.With(module.Build());
            module.Place.LocalScale = default;
            module.Place.ScaleTo(1, GrowTime).Ease(Ease.InCubic).RealTime();
        }
        UpdateDisplay();
    }

    /// <summary>A bag that holds more than it should shows what has a place.</summary>
    public void UpdateDisplay()
    {
        ClearDisplay();
        // Pairs by position and stops at the shorter list, so places beyond the last item stay
        // empty, as ClearDisplay left them.
        foreach (var (module, item) in modules.Zip(InventoryManager.Instance.bag)) module.Setup(item);
    }

    public void ClearDisplay() => modules.ForEach(module => module.ResetModule());

    protected override void OnStart() => StartRoutine(SetupSoon());

    IEnumerator<Wait> SetupSoon()
    {
        yield return Wait.RealSeconds(SecondsToSetup);
        Setup();
    }
}
