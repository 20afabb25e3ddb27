using System.Text.Json;
using System.Text.Json.Serialization;
using Corvane.Server.Contract;

/// <summary>The abilities that the player has chosen for a hero class, by slot. It is part of the class's record, and opponents receive it.</summary>
public sealed class CurrentAbilities
{
    public const int Slots = 4;

    /// <summary>Ability ids; an empty text is an empty slot.</summary>
    public string[] slots = ["", "", "", ""];

    public CurrentAbilities() { }

    /// <summary>What a new hero of a class begins with: the same for every class.</summary>
    public CurrentAbilities(string classId) => slots = ["C1A1", "C1A4", "C1A8", ""];

    [JsonIgnore] public bool IsDirty { get; set; }

    public void Load(string[] abilityArray)
    {
        for (var i = 0; i < Math.Min(Slots, abilityArray.Length); i++) slots[i] = abilityArray[i];
    }

    public void SetAbilitySlot(int slotIndex, string abilityId)
    {
        slots[slotIndex] = abilityId;
        IsDirty = true;
    }

    public string ToJson() => JsonSerializer.Serialize(this, Wire.Json);
}
