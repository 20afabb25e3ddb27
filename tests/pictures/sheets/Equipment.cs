/*
 * Dresses menu models in outfits and makes pages of up to four, each outfit seen from two sides.
 * Outfits combines items within a rarity, and Dress turns one outfit into a hero who handles its
 * weapon. Draw destroys the heroes of a page before the next page takes their places. The data
 * store has to be initialised before Outfits reads it.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>
/// Heroes in everything that there is to wear, from the front and from behind. Each wears things of one rarity, and every item is seen on somebody.
/// </summary>
sealed class Equipment : Sheet
{
    const int Columns = 4;
    const float Gap = 7;

    public override IEnumerable<Picture> Draw()
    {
        App.Load(Assembly.Load("Corvane"));
        DataStore.Initialise();
        foreach (var page in Outfits().Chunk(Columns))
        {
            // ToList creates the heroes now; left lazy, the query would run only in the loop that
            // destroys them.
            var shown = page.SelectMany((outfit, column) => new[] { Dress(outfit, column * Gap, 0, 205), Dress(outfit, column * Gap, -Gap * 1.2f, 25) })
                .ToList();
            App.RunFor(0.2f);
            if (Next(page[0][0].displayName))
                yield return FigureStage.Draw((Columns - 1) * Gap, Gap * 1.2f,
                    page.Select((outfit, column) => (outfit[0].displayName, new Vector3(column * Gap, 0, 0.8f))), margin: 5);
            foreach (var hero in shown) hero.Destroy();
            App.RunFrame(0);
        }
    }

    /// <summary>For each gun a hero in armour of its rarity.</summary>
    static IEnumerable<List<EquippableItemData>> Outfits()
    {
        foreach (var rarity in DataStore.EquippableLookup.itemDataList.GroupBy(item => item.rarityData.rarity).OrderBy(group => group.Key))
        {
            var slots = rarity.GroupBy(item => item.type).OrderBy(slot => slot.Key).Select(slot => slot.ToList()).ToList();
            // The first slot sets the number of outfits and shorter slots start over: with 5 items
            // there and 3 here, i = 3 takes item 0 again.
            for (var i = 0; i < slots[0].Count; i++) yield return slots.ConvertAll(items => items[i % items.Count]);
        }
    }

    static SceneObject Dress(List<EquippableItemData> outfit, float x, float z, float yaw)
    {
        var hero = HeroRig.MenuModel.Create(new Vector3(x, 0, z), Turn.Yaw(yaw));
        var look = hero.Get<CharacterUI>()!;
        look.SetLocalPlayerOnStart = false;
        outfit.ForEach(item => look.TrySetPart(item.type, item));
        var animator = hero.Get<Animator>()!;
        // First throws if the outfit holds no weapon.
        animator.Use(HeroRig.Handlings[outfit.OfType<WeaponItemData>().First().weaponType]);
        animator.Set("HoldingFire", true);
        return hero;
    }
}
