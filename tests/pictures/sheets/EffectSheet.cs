/*
 * Shows a page of three effects at five ages, once on a pale and once on a dark ground. For each
 * picture the app starts afresh with the same seed. Draw fills the columns from the oldest to the
 * youngest and runs the engine after each, so that a single picture holds all five ages.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The shelf of effects on pale and on dark ground. Each row shows one effect at several ages, from left to right.</summary>
sealed class EffectSheet : Sheet
{
    static readonly float[] ages = [0.04f, 0.12f, 0.3f, 0.7f, 1.6f];

    static readonly Color cyan = Color.Hex("#00FFFD");
    static readonly Color orange = Color.Hex("#FF9F43");

    /// <summary>
    /// Functions, not effects, because each column needs a new one of its own.
    /// </summary>
    static readonly (string Name, Func<Particles>[] Effects)[] pages =
    [
        ("shots", [() => Effects.MuzzleFlash(cyan), () => Effects.ImpactSparks(orange), () => Effects.Explosion(6, orange)]),
        ("smoke and light", [() => Effects.SmokePuff(3, Color.Hex("#E8ECF8")), () => Effects.Heal(), () => Effects.LevelUp(Color.Hex("#FFE14D"))]),
        ("cold and fire", [() => Effects.Teleport(cyan), () => Effects.Frost(4), () => Effects.Fire(3)]),
        ("poison and loot", [() => Effects.Poison(4), () => Effects.LootGlow(Color.Hex("#FFB02E")), () => Effects.LootGlow(Color.Hex("#B46BFF"))]),
    ];

    public override IEnumerable<Picture> Draw()
    {
        foreach (var (name, page) in pages)
            foreach (var ground in new[] { "#C3CFE2", "#2A2440" })
            {
                App.Start(new AppOptions { Seed = 1 });
                for (var i = ages.Length - 1; i >= 0; i--)
                {
                    for (var row = 0; row < page.Length; row++) Place(page[row](), i, row);
                    // Runs the difference to the next younger age: column 4 gets 0.9 + 0.4 + 0.18
                    // + 0.08 + 0.04 = 1.6 seconds, column 0 only the last 0.04.
                    App.RunFor(ages[i] - (i == 0 ? 0 : ages[i - 1]), 0.01f);
                }
                if (Next(name)) yield return FigureStage.Look(Color.Hex(ground), 66);
            }
    }

    /// <summary>
    /// Column 2 lies in the middle: 2 * 13.5 - 27 = 0.
    /// </summary>
    static void Place(Particles effect, int column, int row) =>
        App.Scenes.Add(new SceneObject("effect", effect).At(Turn.Direction(135) * (column * 13.5f - 27) + Turn.Direction(225) * (row * 15 - 19), 135));
}
