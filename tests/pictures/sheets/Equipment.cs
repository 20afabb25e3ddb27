using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Heroes in everything that there is to wear: a row for each rarity, so that every item is seen on somebody.</summary>
sealed class Equipment : Sheet
{
    const float Gap = 7.5f;

    public override IEnumerable<Picture> Draw()
    {
        App.Load(Assembly.Load("Corvane"));
        DataStore.Initialise();
        var rows = DataStore.EquippableLookup.itemDataList.GroupBy(item => item.rarityData.rarity).OrderBy(row => row.Key).ToList();
        foreach (var page in rows.Chunk(2))
            foreach (var yaw in new[] { 200f, 20f })
                yield return Draw(page, yaw);
    }

    static Picture Draw(IGrouping<Rarity.RarityKey, EquippableItemData>[] rows, float yaw)
    {
        var words = new List<(string, Vector3)>();
        var shown = new List<SceneObject>();
        var width = 0f;
        for (var row = 0; row < rows.Length; row++)
        {
            var slots = rows[row].GroupBy(item => item.type).ToDictionary(slot => slot.Key, slot => slot.ToList());
            for (var column = 0; column < slots.Values.Max(items => items.Count); column++)
            {
                var hero = ShowcaseHero.Template.Create(new Vector3(column * Gap, 0, -row * Gap * 1.4f), Turn.Yaw(yaw));
                var figure = hero.Get<Figure>()!;
                foreach (var (slot, items) in slots)
                    figure.Wear(slot.ToString(), items[column % items.Count].model, on: slot == EquippableSlotType.Weapon ? "Trigger_Right" : default(Handle));
                words.Add((slots[EquippableSlotType.Weapon][column % slots[EquippableSlotType.Weapon].Count].displayName, hero.Place.Position));
                shown.Add(hero);
                width = MathF.Max(width, column * Gap);
            }
        }
        App.RunFor(0.2f);
        var picture = FigureStage.Draw(width, (rows.Length - 1) * Gap * 1.4f, words);
        foreach (var hero in shown) hero.Destroy();
        App.RunFrame(0);
        return picture;
    }
}
