/*
 * Pairs a carousel of pet cards with a meadow on which the same pets stand. Build makes both from
 * the pet list, sorted by rarity, and from then on one index names the card, its PetModule in
 * items and the pet on the meadow, so the three must keep the same order. A change of card calls
 * the matching pet to the front and then raises Changed. UpdateDisplay redraws the cards when an
 * inventory arrives or an artifact changes.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The meadow with a card for every pet that there is.</summary>
public sealed class InventoryPetContainer : Component
{
    public readonly List<PetModule> items = [];

    readonly Meadow meadow = new();
    readonly Carousel cards = new();

    /// <summary>
    /// Needs at least one pet; on an empty list the lookup throws.
    /// </summary>
    public PetModule Selected => items[cards.Index];

    /// <summary>Another pet has come to the front.</summary>
    public event Action? Changed;

    public SceneObject[] Build()
    {
        foreach (var pet in DataStore.PetLookup.itemDataList.OrderBy(pet => pet.rarityData.rarity))
        {
            var card = new PetModule(pet, meadow.AddPet());
            items.Add(card);
            cards.Cards.With(card.Build());
        }
        cards.ShowTiles(items.Select(card => card.data));
        cards.Changed += index =>
        {
            meadow.Call(index);
            Changed.Raise();
        };
        // The handler above has not run yet, so the first pet is called forward by hand.
        meadow.Call(0);
        var built = cards.Build();
        built.Add(this);
        return [meadow.Build(), built];
    }

    public void UpdateDisplay() => items.ForEach(card => card.UpdateDisplay());

    /// <summary>Brings the pet forward that comes along.</summary>
    public void ShowFollowing()
    {
        // FindIndex gives -1 when no pet follows; the pattern then fails and the card in front
        // stays.
        if (items.FindIndex(card => card.item?.IsFollowing == true) is >= 0 and var index) Show(index);
    }

    public void Show(int index) => cards.GoTo(index);

    protected override void OnCreated()
    {
        PlayfabManager.E_GetUserInventorySuccess += OnInventory;
        ArtifactManager.OnArtifactEquipped += OnArtifactChanged;
        ArtifactManager.OnArtifactUnequipped += OnArtifactChanged;
    }

    protected override void OnDestroyed()
    {
        PlayfabManager.E_GetUserInventorySuccess -= OnInventory;
        ArtifactManager.OnArtifactEquipped -= OnArtifactChanged;
        ArtifactManager.OnArtifactUnequipped -= OnArtifactChanged;
    }

    void OnInventory(List<ItemInstance> inventory) => UpdateDisplay();

    /// <summary>With its artifact a pet comes and goes.</summary>
    void OnArtifactChanged(ArtifactManager.ArtifactSlotType type, string id, int slot) => UpdateDisplay();
}
