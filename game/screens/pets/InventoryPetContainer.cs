using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The meadow with a card for every pet that there is.</summary>
public sealed class InventoryPetContainer : Component
{
    public readonly List<PetModule> items = [];

    readonly Meadow meadow = new();
    readonly Carousel cards = new();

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
        meadow.Call(0);
        var built = cards.Build();
        built.Add(this);
        return [meadow.Build(), built];
    }

    public void UpdateDisplay() => items.ForEach(card => card.UpdateDisplay());

    /// <summary>Brings the pet forward that comes along.</summary>
    public void ShowFollowing()
    {
        if (items.FindIndex(card => card.item?.IsFollowing == true) is >= 0 and var index) Show(index);
    }

    public void Show(int index) => cards.GoTo(index);

    protected override void OnCreated()
    {
        PlayfabManager.E_GetUserInventorySuccess += OnInventory;
        PetManager.OnPetEquipped += OnPetSetActive;
    }

    protected override void OnDestroyed()
    {
        PlayfabManager.E_GetUserInventorySuccess -= OnInventory;
        PetManager.OnPetEquipped -= OnPetSetActive;
    }

    void OnInventory(List<ItemInstance> inventory) => UpdateDisplay();
    void OnPetSetActive(PetItem pet) => UpdateDisplay();
}
