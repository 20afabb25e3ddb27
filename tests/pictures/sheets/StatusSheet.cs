/*
 * Draws two pictures for each of two ground colours: one of units under a status, one of zones
 * with blasts. Each scene begins with Start, which starts the app again with the same seed and a
 * new manager, before templates are looked up or units are added. The simulation runs on whether
 * or not Next lets the picture be taken.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>What can befall a unit, and the zones and blasts of every element, on pale and on dark ground.</summary>
sealed class StatusSheet : Sheet
{
    static readonly UnitStatus[] statuses = [UnitStatus.BURNED, UnitStatus.FROZEN, UnitStatus.STUNNED, UnitStatus.POISONED, UnitStatus.CURSED];
    static readonly string[] zones = ["Fire Zone", "Frost Zone", "Poison Zone", "Electric Ball"];
    static readonly string[] blasts = ["Fire Blast", "Frost Blast", "Poison Blast", "Electric Burst"];

    public override IEnumerable<Picture> Draw()
    {
        foreach (var ground in new[] { "#C3CFE2", "#2A2440" })
        {
            Start();
            for (var i = 0; i < statuses.Length; i++)
            {
                var look = i % 2 == 0 ? TrainingDummy.Template : SampleHero.Template;
                var enemy = new EnemyUnit();
                // The statuses stand in a row around the middle: i * 9 - 18 gives -18, -9, 0, 9
                // and 18. A sixth status would need another offset to keep the row centred.
                App.Scenes.Add(new SceneObject("enemy", enemy).At(Turn.Direction(135) * (i * 9 - 18), 135));
                look.Create(enemy.Object);
                enemy.InitializeHealth(1000, 1);
                enemy.SetStatus(new StatusDamage(statuses[i], 3, 1, DamageTarget.ALL));
            }
            App.RunFor(0.8f);
            if (Next("status")) yield return FigureStage.Look(Color.Hex(ground), 42);

            Start();
            for (var i = 0; i < zones.Length; i++) App.Templates.Find(zones[i])!.Create(Turn.Direction(135) * (i * 14 - 21) + Turn.Direction(45) * 8);
            App.RunFor(1);
            // The blasts start a second after the zones and are pictured at 0.15 s, when the zones
            // are 1.15 s old.
            for (var i = 0; i < blasts.Length; i++) App.Templates.Find(blasts[i])!.Create(Turn.Direction(135) * (i * 14 - 21) - Turn.Direction(45) * 10);
            App.RunFor(0.15f);
            if (Next("zones and blasts")) yield return FigureStage.Look(Color.Hex(ground), 70);
        }
    }

    static void Start()
    {
        App.Start(new AppOptions { Seed = 1 });
        App.Templates.Collect(typeof(UnitManager).Assembly);
        App.Scenes.Add(new SceneObject("managers", new UnitManager()));
    }
}
