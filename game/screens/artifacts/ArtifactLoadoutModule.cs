/*
 * Lays out the loadout's slots in two rows and fills them from ArtifactManager. The slots exist
 * from construction, Build places them in the scene, and SetSlots reads the artifact ID for each.
 * While the module lives, an equip or unequip event runs SetSlots again.
 */
namespace Corvane;

/// <summary>The slots of the normal loadout: above those that give abilities, below all others. It follows every change.</summary>
public sealed class ArtifactLoadoutModule : Component
{
    const int SlotsInRow = CurrentAbilities.Slots;

    /// <summary>
    /// Indices run from 0 without a gap. Chunk in Build cuts them after SlotsInRow, so that index
    /// opens the second row.
    /// </summary>
    public readonly ArtifactSlot[] slots =
        [.. Enumerable.Range(0, 2 * SlotsInRow).Select(index => new ArtifactSlot(index, ArtifactManager.ArtifactSlotType.LOADOUT))];

    public SceneObject Build()
    {
        var rows = new SceneObject("loadout", new Element { Share = 1, Flow = new Column { Gap = 22 } }, this);
        foreach (var group in slots.Chunk(SlotsInRow))
        {
            var row = new SceneObject("row", new Element { Share = 1, Flow = new Row { Gap = 22, Across = Align.Stretch } });
            foreach (var slot in group) row.With(slot.Build());
            rows.With(row);
        }
        return rows;
    }

    public void SetSlots()
    {
        foreach (var slot in slots) slot.Setup(ArtifactManager.GetArtifactIDInSlot(ArtifactManager.ArtifactSlotType.LOADOUT, slot.SlotIndex));
    }

    protected override void OnCreated()
    {
        ArtifactManager.OnArtifactEquipped += OnArtifactChanged;
        ArtifactManager.OnArtifactUnequipped += OnArtifactChanged;
    }

    protected override void OnDestroyed()
    {
        ArtifactManager.OnArtifactEquipped -= OnArtifactChanged;
        ArtifactManager.OnArtifactUnequipped -= OnArtifactChanged;
    }

    /// <summary>
    /// The arguments are ignored: whichever slot changed, all are read again.
    /// </summary>
    void OnArtifactChanged(ArtifactManager.ArtifactSlotType type, string id, int slot) => SetSlots();
}
