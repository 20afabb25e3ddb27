/*
 * Spawns a table of items on a grid, one row for each rarity, lets them settle and draws the whole
 * field as a single picture.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Loot of every rarity lying about, as the player finds it.</summary>
sealed class Loot : Sheet
{
    const float Gap = 9;

    public override IEnumerable<Picture> Draw()
    {
        App.Load(Assembly.Load("Corvane"));
        DataStore.Initialise();
        string[][] rows =
        [
            ["helmet_tin_bonnet", "rifle_fieldmark", "arms_rag_wraps", "common_lootbot", "artifact_66", "CO"],
            ["helmet_saltguard_visor", "rifle_copper_hornet", "body_copperleaf_mail", "rare_lootbot", "artifact_17", "EN"],
            ["helmet_emberwake_helm", "shotgun_thunder_pot", "legs_stormwright_treads", "epic_lootbot", "artifact_31", "SD"],
            ["helmet_halo_of_first_light", "rifle_kingfishers_due", "backpack_wings_that_were_sold", "legendary_lootbot", "artifact_71", "DU"],
        ];
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row].Length; column++)
            {
                // Columns run along x and rows towards negative z: row 2, column 4 lands at (36,
                // 0, -18).
                var at = new Vector3(column * Gap, 0, -row * Gap);
                var item = (ItemData)DataStore.GetServerObjectById(rows[row][column])!;
                // Equipment is spawned from an item built here, while other kinds spawn from their
                // data alone.
                if (item is EquippableItemData) item.SpawnExisting(new EquippableItem((EquippableItemData)item), at);
                else item.SpawnItem(at);
            }
        App.RunFor(2.7f);
        // Five and three gaps span six columns and four rows, 45 by 27, so these factors must
        // follow the table.
        yield return FigureStage.Draw(5 * Gap, 3 * Gap, []);
    }
}
