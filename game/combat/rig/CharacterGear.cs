using System.Text.Json;
using System.Text.Json.Serialization;

/// <summary>Dresses a hero's figure, and tells the others in the room what it wears.</summary>
public sealed class CharacterGear : Component
{
    public const string GearKey = "g";

    /// <summary>What is shown in a slot that holds no item.</summary>
    public Dictionary<EquippableSlotType, EquippableItemData> defaultEquippableData { get => field ??= HeroRig.DefaultGear; set; } = null!;

    /// <summary>What the figure shows.</summary>
    public GearServerState currentServerState = new();

    public SceneObject? weaponInstance, backpackInstance;
    public CharacterAnimation characterAnimation = null!;

    Figure figure = null!;

    /// <summary>A slot of some figure was set; the last argument tells whether it is the local hero's.</summary>
    public static event Action<EquippableSlotType, EquippableItemData, bool>? OnTrySetPart;

    /// <summary>The others do not know yet what the figure shows.</summary>
    public bool IsDirty { get; set; }

    public Place WeaponHolderTransform => figure.Holder(HeroRig.WeaponHolder).Place;
    public Place BackpackHolderTransform => figure.Holder(HeroRig.BackpackHolder).Place;
    public SceneObject? WeaponInstance => weaponInstance;
    public SceneObject? BackpackInstance => backpackInstance;

    /// <summary>Shows all that the hero has equipped, and publishes it.</summary>
    public void SetCurrentGear(HeroUnit hero)
    {
        foreach (var slot in HeroRig.Slots) TrySetPart(slot, hero.shipEquippedItems.GetEquippedItemOfType(slot));
        PushGearState();
    }

    public void TrySetPart(EquippableSlotType itemType, EquippableItem? item)
    {
        var data = item?.ItemData ?? defaultEquippableData[itemType];
        TrySetPartData(data.type, data);
        IsDirty = true;
        OnTrySetPart.Raise(itemType, data, characterAnimation.IsLocal);
    }

    /// <summary>Shows a definition, or that of an empty slot.</summary>
    public void TrySetPartData(EquippableSlotType itemType, EquippableItemData? data)
    {
        data ??= defaultEquippableData[itemType];
        currentServerState.UpdateAndReturnState(itemType, data.localItemID);
        if (itemType == EquippableSlotType.Weapon) weaponInstance?.Destroy();
        if (itemType == EquippableSlotType.Backpack) backpackInstance?.Destroy();
        var separate = HeroRig.Show(figure, itemType, data);
        if (itemType == EquippableSlotType.Weapon) weaponInstance = separate;
        if (itemType == EquippableSlotType.Backpack) backpackInstance = separate;
        if (data is WeaponItemData weapon) characterAnimation.ChangeOverrideController(weapon.weaponType);
    }

    /// <summary>Tells the room, once for all that has changed since the last time.</summary>
    public void PushGearState()
    {
        if (!IsDirty) return;
        PhotonManager.Client.SetPlayerProperty(GearKey, JsonSerializer.Serialize(currentServerState));
        IsDirty = false;
    }

    /// <summary>Shows what another player's hero wears, as far as it differs. What that player's device sent may be anything.</summary>
    public void SetNetworkState(string propString)
    {
        if (GearServerState.Read(propString) is not { } sent) return;
        foreach (var slot in HeroRig.Slots)
            if (sent.equippedDictionary.TryGetValue(slot, out var id) && id != currentServerState.equippedDictionary[slot])
                TrySetPartData(slot, sent.Find(slot));
    }

    public void ToggleWeaponVisibility(bool enabled)
    {
        weaponInstance?.IsActive = enabled;
        figure.Show(nameof(EquippableSlotType.Weapon), enabled);
    }

    protected override void OnCreated()
    {
        figure = Get<Figure>()!;
        characterAnimation = Get<CharacterAnimation>()!;
    }

    /// <summary>Whoever has not been dressed by now, such as another player whose gear is not known yet, wears what everybody begins with.</summary>
    protected override void OnStart()
    {
        foreach (var slot in HeroRig.Slots)
            if (currentServerState.equippedDictionary[slot].Length == 0) TrySetPartData(slot, null);
    }

    /// <summary>The ids of the definitions that a figure shows, as the players of a room send them to each other.</summary>
    public sealed class GearServerState
    {
        [JsonPropertyName("e")]
        public Dictionary<EquippableSlotType, string> equippedDictionary { get; set; } = new()
        {
            [EquippableSlotType.Arms] = "", [EquippableSlotType.Backpack] = "", [EquippableSlotType.Body] = "",
            [EquippableSlotType.Helmet] = "", [EquippableSlotType.Legs] = "", [EquippableSlotType.Weapon] = "",
        };

        public static GearServerState? Read(string text) =>
            Json.TryRead<GearServerState>(text, out var state) && state.equippedDictionary is not null ? state : null;

        /// <summary>The definition shown in a slot; none when the id is unknown or belongs elsewhere.</summary>
        public EquippableItemData? Find(EquippableSlotType slot) =>
            DataStore.EquippableLookup[equippedDictionary[slot]] is { } data && data.type == slot ? data : null;

        /// <summary>Takes over what a hero has equipped, and writes it as it is sent. An empty slot keeps what it shows.</summary>
        public string GetCustomPropertyString(HeroEquippedItems equippedItems)
        {
            foreach (var item in equippedItems.GetAllEquippedItems())
                if (item is not null) equippedDictionary[item.Type] = item.ItemData.localItemID;
            return JsonSerializer.Serialize(this);
        }

        public GearServerState UpdateAndReturnState(EquippableSlotType slot, string newID)
        {
            equippedDictionary[slot] = newID;
            return this;
        }
    }
}
