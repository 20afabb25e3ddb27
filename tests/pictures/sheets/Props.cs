/*
 * Breaks props page by page, so that one picture shows each prop whole and at four moments after
 * its hit, then pictures consumables, veins and items laid out on the same ground. Props, hits and
 * passing time share one App scene, so the order of creating, running and clearing decides what a
 * picture holds. Draw is an iterator that works on only when the next picture is asked for. Where
 * Next returns false the picture is left out, but the scene still moves on.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>What can be broken, whole, and at several moments after the last hit; then what may fall out of it.</summary>
sealed class Props : Sheet
{
    /// <summary>
    /// Seconds since the hit, in rising order, because Draw waits for the differences between
    /// neighbours.
    /// </summary>
    static readonly float[] ages = [0.05f, 0.22f, 0.6f, 1.1f];

    static readonly string[][] pages =
    [
        ["Crate", "Item Crate", "Bonus Crate"], ["Daily Reward Crate", "Sapphite Vein"], ["Barrel", "Bursting Plant"], ["Fire Plant", "Freeze Plant"],
    ];

    public override IEnumerable<Picture> Draw()
    {
        App.Load(Assembly.Load("Corvane"));
        WorldLayers.Define();
        DataStore.Initialise();
        App.Scenes.Add(new SceneObject("managers", new PoolManager(), new GameBalancer(), new UnitManager(), new IEnumeratorObject()));
        App.Scenes.Add(new SceneObject("ground", GroundPlate.Rectangle(300, 300), new BoxCollider { Size = new(300, 2, 300), Centre = new(0, -1, 0) }));
        foreach (var page in pages)
        {
            var gap = page.Length > 2 ? 14f : 30;
            var across = page.Length > 2 ? 13f : 26;
            var made = new List<SceneObject>();
            // The oldest column is hit first, and each wait is the gap down to the next age: 0.5,
            // 0.38, 0.17 and 0.05 seconds. Column 3 has then aged 1.1 seconds in all and column 0
            // only 0.05, so a single picture holds all four ages.
            for (var i = ages.Length - 1; i >= 0; i--)
            {
                for (var row = 0; row < page.Length; row++)
                {
                    // Rows are centred on the middle: three rows with a gap of 14 lie at -14, 0
                    // and 14, two rows with a gap of 30 at -15 and 15.
                    var at = Turn.Direction(135) * ((i - 1) * across) + Turn.Direction(225) * ((row - (page.Length - 1) / 2f) * gap);
                    // The unbroken one is never hit and stands one column before the youngest, at
                    // -2 * across.
                    if (i == 0) made.Add(App.Templates.Find(page[row])!.Create(at - Turn.Direction(135) * across, Turn.Yaw(20)));
                    var prop = App.Templates.Find(page[row])!.Create(at, Turn.Yaw(20));
                    made.Add(prop);
                    prop.Get<DamageableObject>()!.InitializeHealth(1, 1);
                    prop.Get<DamageableObject>()!.TakeDamage(new Damage(10, DamageTarget.ALL));
                }
                App.RunFor(ages[i] - (i == 0 ? 0 : ages[i - 1]), 0.01f);
            }
            if (Next(page[0])) yield return Look(page.Length > 2 ? 62 : 100);
            foreach (var prop in made) prop.Destroy();
            App.RunFor(4, 0.05f);
        }

        var things = App.Definitions.All<ConsumableItemData>();
        for (var i = 0; i < things.Count; i++)
        {
            var spawn = ConsumableSpawn.Template.Create(Turn.Direction(135) * (i * 8 - 20) + Turn.Direction(225) * -6, Quaternion.Identity);
            spawn.Get<ConsumableSpawn>()!.Setup(things[i]);
        }
        string[] veins = ["Metal Vein", "Sapphite Vein", "Amythite Vein", "Volcanite Vein", "Trigger Trap"];
        for (var i = 0; i < veins.Length; i++)
            App.Templates.Find(veins[i])!.Create(Turn.Direction(135) * (i * 9 - 18) + Turn.Direction(225) * 7, Quaternion.Identity);
        App.Templates.Find("Loot Box")!.Create(Turn.Direction(225) * 16 + Turn.Direction(135) * -6, Turn.Yaw(205));
        App.Templates.Find("Loot Box")!.Create(Turn.Direction(225) * 16 + Turn.Direction(135) * 6, Turn.Yaw(205)).GetBelow<Animator>()!.Fire("Open");
        App.RunFor(0.8f, 0.02f);
        if (Next("consumables and veins")) yield return Look(56);

        foreach (var prop in App.Scenes.FindAll<Collider>()) if (prop.Object.Name != "ground") prop.Object.Destroy();
        // The lowest rarity is dropped; each other one becomes a row, with the first item of each
        // type as its columns.
        var rarities = DataStore.EquippableLookup.itemDataList.GroupBy(item => item.rarityData.rarity).OrderBy(group => group.Key).Skip(1);
        foreach (var (row, group) in rarities.Index())
            foreach (var (column, slot) in group.GroupBy(item => item.type).Index())
                slot.First().SpawnItem(Turn.Direction(135) * (column * 8 - 20) + Turn.Direction(225) * (row * 9 - 13), 1);
        App.RunFor(1, 0.02f);
        if (Next("items")) yield return Look(62);
    }

    static Picture Look(float distance)
    {
        var view = new View { Rotation = Turn.Euler(48, 45, 0) };
        // Stepping back along the view direction keeps the point two units above the origin in the
        // centre at any distance.
        view.Position = new Vector3(0, 2, 0) - view.Forward * distance;
        var list = new DrawList();
        list.Add(Shapes.Floor, Matrix4x4.CreateScale(200), new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") },
            castsShadow: false);
        App.Visuals.Gather(list, view);
        var picture = new Picture(1600, 900);
        picture.Draw(list, view, new Atmosphere());
        return picture;
    }
}
