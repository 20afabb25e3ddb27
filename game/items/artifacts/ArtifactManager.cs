using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>
/// Keeps which artifacts the player has chosen, and gives the hero what they grant. In the first four slots sit those with an ability, which goes to the button
/// of the same number;
/// the others take the rest. Nothing can be chosen twice.
/// </summary>
public static partial class ArtifactManager
{
    public const string ARTIFACT_DATA_KEY = UserDataKeys.ArtifactData;

    const int AbilitySlots = CurrentAbilities.Slots;

    const float SecondsToRead = 3;

    /// <summary>How many artifacts of a kind the loadout takes.</summary>
    public static readonly Dictionary<ArtifactTags, int> loadOutRestrictions = new()
    {
        [ArtifactTags.UNITS] = 1, [ArtifactTags.EXPLOSIVE] = 2, [ArtifactTags.FOLLOWER] = 1, [ArtifactTags.COMBO] = 1, [ArtifactTags.STAT] = 10,
        [ArtifactTags.ABILITY] = 4,
    };

    static readonly KeptRecord<ArtifactServerData> kept = new(() => ServerDictionary);

    public enum ArtifactSlotType { NONE, LOADOUT, SEASON_LOADOUT }

    /// <summary>With the kind of loadout, the artifact's id and the slot. An emptied slot has an empty id.</summary>
    public static event Action<ArtifactSlotType, string, int>? OnArtifactEquipped, OnArtifactUnequipped;

    public static ArtifactServerData serverData { get => kept.Data; private set => kept.Data = value; }

    /// <summary>A loadout has changed since it was saved.</summary>
    public static bool IsDirty => Slot.IsDirty;

    public static bool ServerDataInitialized { get; private set; }

    public static Dictionary<string, string> ServerDictionary => new() { [ARTIFACT_DATA_KEY] = SerializeData() };

    public static void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        if (Slot.HasToRead()) DeserializeData(userData);
        ServerDataInitialized = true;
        PlayfabManager.E_GetUserInventorySuccess -= OnInventory;
        PlayfabManager.E_GetUserInventorySuccess += OnInventory;
    }

    public static void DeserializeData(IReadOnlyDictionary<string, UserDataSlot> userData, Action? callback = null)
    {
        Slot.Clear();
        if (Slot.Read<ArtifactServerData>(userData, ARTIFACT_DATA_KEY) is { } data) serverData = new(data);
        callback?.Invoke();
    }

    public static string SerializeData() => JsonSerializer.Serialize(serverData, Wire.Json);

    /// <summary>Writes the loadouts if they have changed.</summary>
    public static void Push(Action? callback = null) => Slot.Push(callback);

    public static void ForcePush(Action? callback = null) => Slot.ForcePush(callback);

    public static void Pull() => PlayfabManager.Instance.GetUserData([ARTIFACT_DATA_KEY], result => DeserializeData(result));

    /// <summary>Screens on which artifacts are chosen call it when they close.</summary>
    public static void PushArtifactState(bool forcePush)
    {
        if (forcePush) ForcePush();
        else Push();
    }

    public static string GetArtifactIDInSlot(ArtifactSlotType slotType, int slotIndex) => Slots(slotType)?.GetValueOrDefault(slotIndex) ?? "";

    public static bool IsArtifactAlreadyAssigned(string id) =>
        serverData.loadoutDictionary.ContainsValue(id) || serverData.seasonLoadoutDictionary.ContainsValue(id);

    /// <summary>In the normal loadout, by which the limits go.</summary>
    public static int GetArtifactTagCount(ArtifactTags tag) => serverData.loadoutDictionary.Values.Count(id => DataStore.Artifacts[id]?.ArtifactTag == tag);

    public static Dictionary<int, ArtifactData?> GetLoadoutArtifactArray(Dictionary<int, string> loadout) =>
        loadout.ToDictionary(slot => slot.Key, slot => DataStore.Artifacts[slot.Value]);

    /// <summary>Without the empty slots.</summary>
    public static List<ArtifactData> GetLoadoutArtifactList(Dictionary<int, string> loadout) =>
        [.. loadout.Values.Select(id => DataStore.Artifacts[id]).OfType<ArtifactData>()];

    /// <summary>The slot whose artifact grants an ability; -1 when none does.</summary>
    public static int GetIndexOfAbility(string abilityId)
    {
        for (var slot = 0; slot < AbilitySlots; slot++)
            if (Gives(DataStore.Artifacts[serverData.loadoutDictionary[slot]], abilityId)) return slot;
        return -1;
    }

    /// <summary>The artifact that an ability comes with.</summary>
    public static ArtifactData? GetArtifactOfAbility(string abilityId) => DataStore.Artifacts.itemDataList.Find(artifact => Gives(artifact, abilityId));

    /// <summary>Whether a slot is for artifacts that give abilities, and for no others. The season's loadout has none of these.</summary>
    public static bool TakesAbilities(ArtifactSlotType slotType, int slotIndex) => slotType == ArtifactSlotType.LOADOUT && slotIndex < AbilitySlots;

    /// <summary>Where the hero has room for one more ability; without any, the last slot.</summary>
    public static int GetFreeAbilitySlot() =>
        Enumerable.Range(0, AbilitySlots).FirstOrDefault(slot => serverData.loadoutDictionary[slot].Length == 0, AbilitySlots - 1);

    /// <summary>Carries the artifact of a pet. When every slot is taken, the last one makes room until the pet is sent home, and the player is told.</summary>
    public static void CarryPet(string artifactID)
    {
        var slot = GetFreeAbilitySlot();
        var replaced = DataStore.Artifacts[serverData.loadoutDictionary[slot]];
        if (!CarryAbility(artifactID, slot)) return;
        serverData.replacedByPet = replaced?.localItemID;
        if (replaced is null) return;
        AlertModule.Instance.OrNone()?.Show(Texts.Fill(CVLocalization.GetTranslation("MakesRoomForPet"),
            ("ARTIFACT", CVLocalization.GetTranslation(replaced.displayName))), time: SecondsToRead);
    }

    /// <summary>Leaves the artifact of a pet behind. What made room for it comes back, unless it has found another place.</summary>
    public static void LeavePet(string artifactID)
    {
        var slot = serverData.loadoutDictionary.First(carried => carried.Value == artifactID).Key;
        LeaveAbility(artifactID);
        if (serverData.replacedByPet is { } replaced && !IsArtifactAlreadyAssigned(replaced)) EquipArtifact(ArtifactSlotType.LOADOUT, replaced, slot);
        serverData.replacedByPet = null;
    }

    /// <summary>Carries an artifact in a slot for abilities, wherever it was before.</summary>
    public static bool CarryAbility(string artifactID, int slot)
    {
        LeaveAbility(artifactID);
        return EquipArtifact(ArtifactSlotType.LOADOUT, artifactID, slot);
    }

    /// <summary>Leaves an artifact behind that the hero carries.</summary>
    public static void LeaveAbility(string artifactID)
    {
        foreach (var (slot, id) in serverData.loadoutDictionary)
            if (id == artifactID)
            {
                UnequipArtifact(ArtifactSlotType.LOADOUT, id, slot);
                return;
            }
    }

    /// <summary>Puts an artifact into a slot, in place of what was there. When it may not go there, the player is told why.</summary>
    public static bool EquipArtifact(ArtifactSlotType slotType, string artifactID, int slotIndex)
    {
        if (!DataStore.Artifacts.Get(artifactID, out var artifact) || Slots(slotType) is not { } slots) return false;
        if (GetRefusal(slotType, artifact, slotIndex) is var (title, reason))
        {
            InformationPopup.Instance.OrNone()?.Open(title, reason);
            return false;
        }
        UnequipArtifact(slotType, slots[slotIndex], slotIndex);
        slots[slotIndex] = artifactID;
        if (slotType == ArtifactSlotType.LOADOUT) AddAttributesForArtifact(artifact);
        OnArtifactEquipped.Raise(slotType, artifactID, slotIndex);
        return true;
    }

    public static void UnequipArtifact(ArtifactSlotType slotType, string artifactID, int slotIndex)
    {
        Empty(slotType, slotIndex);
        OnArtifactUnequipped.Raise(slotType, artifactID, slotIndex);
    }

    public static bool AssignEmptyArtifact(ArtifactSlotType slotType, int slotIndex)
    {
        Empty(slotType, slotIndex);
        OnArtifactEquipped.Raise(slotType, "", slotIndex);
        return true;
    }

    /// <summary>Puts to work what an artifact does in the ranks that the player owns.</summary>
    public static void AddAttributesForArtifact(ArtifactData artifact, int firstRank = 1)
    {
        for (var rank = firstRank; rank <= (artifact.GetRank() ?? 0); rank++)
            if (artifact.attributeDictionary.TryGetValue(rank, out var attribute))
                AttributeManager.AddAttribute(new ActiveAttribute(attribute, AttributeType.WORLD, 1, attribute.ID, artifact.localItemID));
    }

    public static void RemoveAttributesForArtifact(ArtifactData artifact) =>
        AttributeManager.ClearModeAttributesOfTypeAndArtifactID(AttributeType.WORLD, artifact);

    /// <summary>Puts to work what the four artifacts with abilities do. Every new hero gets them.</summary>
    public static void ApplyAbilities()
    {
        if (TriedAbilities.Grant(HeroManager.localHero!)) return;
        for (var slot = 0; slot < AbilitySlots; slot++)
            if (DataStore.Artifacts.Get(serverData.loadoutDictionary[slot], out var artifact)) AddAttributesForArtifact(artifact);
    }

    static SaveSlot Slot => kept.Slot;

    /// <summary>The player may have won a further rank of what the hero carries. In a run that counts from the next one on.</summary>
    static void OnInventory(List<ItemInstance> inventory)
    {
        if (Game.CurrentGameMode != GameMode.FreeRoam || !HeroManager.localHero.Exists() || TriedAbilities.Ids is not null) return;
        for (var slot = 0; slot < AbilitySlots; slot++)
            if (DataStore.Artifacts.Get(serverData.loadoutDictionary[slot], out var artifact))
                AddAttributesForArtifact(artifact,
                    1 + AttributeManager.ActiveAttributeList.Count(active => active.attributeType == AttributeType.WORLD
                    && active.artifactID == artifact.localItemID));
    }

    static bool Gives(ArtifactData? artifact, string abilityId) =>
        artifact?.attributeDictionary.GetValueOrDefault(1) is AbilityAssignAttribute { ability: { } ability } && ability.id == abilityId;

    static Dictionary<int, string>? Slots(ArtifactSlotType type) => type switch
    {
        ArtifactSlotType.LOADOUT => serverData.loadoutDictionary,
        ArtifactSlotType.SEASON_LOADOUT => serverData.seasonLoadoutDictionary,
        _ => null,
    };

    static (string Title, string Reason)? GetRefusal(ArtifactSlotType slotType, ArtifactData artifact, int slotIndex)
    {
        var tag = artifact.ArtifactTag;
        var hasAbility = tag is ArtifactTags.ABILITY or ArtifactTags.FOLLOWER;
        if (IsArtifactAlreadyAssigned(artifact.localItemID)) return Tell("Already Assigned", "This artifact is already in use");
        if (hasAbility != TakesAbilities(slotType, slotIndex))
            return Tell("Wrong Type", hasAbility ? "You cannont assign an ability to this slot" : "You have to assign an ability to this slot");

        // What is replaced makes room for another of its kind.
        var isReplaced = DataStore.Artifacts[GetArtifactIDInSlot(slotType, slotIndex)]?.ArtifactTag == tag;
        if (GetArtifactTagCount(tag) - (isReplaced ? 1 : 0) < loadOutRestrictions.GetValueOrDefault(tag)) return null;
        var (title, reason) = Tell("Tag Limit", "You have already equipped that maximum amount with tag: ");
        return (title, reason + tag);

        static (string, string) Tell(string title, string reason) => (CVLocalization.GetTranslation(title), CVLocalization.GetTranslation(reason));
    }

    static void Empty(ArtifactSlotType slotType, int slotIndex)
    {
        if (Slots(slotType) is not { } slots) return;
        if (slotType == ArtifactSlotType.LOADOUT && DataStore.Artifacts.Get(slots[slotIndex], out var artifact)) RemoveAttributesForArtifact(artifact);
        slots[slotIndex] = "";
        Slot.IsDirty = true;
    }
}
