using System.Diagnostics.CodeAnalysis;

/// <summary>
/// What a hero can do beyond shooting: up to four live abilities, each in the slot of its button. What the player has chosen for the class is kept beside them.
/// </summary>
public sealed class HeroAbilities : Component
{
    public HeroUnit hero = null!;

    /// <summary>What the player has chosen for the class.</summary>
    public CurrentAbilities currentAblities = new();

    /// <summary>By slot; an empty slot has none.</summary>
    public readonly Ability?[] Abilities = new Ability?[CurrentAbilities.Slots];

    /// <summary>What the hero can do now, wherever it has that from: this is what an opponent is told.</summary>
    public CurrentAbilities Equipped => new() { slots = [.. Abilities.Select(ability => ability?.data.id ?? "")] };

    /// <summary>Raised for the hero of this device only.</summary>
    public static event Action? SE_LocalAbilityConstructed, SE_LocalAbilityDestroyed;

    /// <summary>Some ability cools down.</summary>
    public bool IsAbilityActive() => Array.Exists(Abilities, ability => ability is { IsReady: false });

    /// <summary>Whole seconds until all are ready.</summary>
    public int MaxCurrentCooldown() => (int)Abilities.Max(ability => MathF.Max(0, ability?.currentCoolDownTime ?? 0));

    /// <summary>The hero has it, whatever its class was once given.</summary>
    public bool IsAbilityEquipped(string id) => TryGetAbility(id, out _);

    /// <summary>Puts an ability of the hero's class into a slot, in place of what was there. The class may not have it; then the slot is empty.</summary>
    public Ability? ConstructAbility(string id, int abilitySlotNumber)
    {
        TryDestroyAbility(abilitySlotNumber);
        if (!TryGetAbilityData(id, out var data) || data.ability is null) return null;
        var made = data.Initialise(Object, hero);
        Abilities[abilitySlotNumber] = made;
        if (!hero.isLocalPlayer) return made;
        AttributeManager.ApplyToAbility(made);
        SE_LocalAbilityConstructed.Raise();
        return made;
    }

    /// <summary>Puts it into the first empty slot, or into the first of all when none is.</summary>
    public Ability? ConstructAbility(string id) => ConstructAbility(id, Math.Max(0, Array.IndexOf(Abilities, null)));

    public void TryDestroyAbility(int slotIndex)
    {
        if (Abilities[slotIndex] is not { } ability) return;
        Abilities[slotIndex] = null;
        ability.Object.Destroy();
        if (hero.isLocalPlayer) SE_LocalAbilityDestroyed.Raise();
    }

    public void TryDestroyAbility(string id)
    {
        for (var slot = 0; slot < Abilities.Length; slot++)
            if (Abilities[slot]?.data.id == id) TryDestroyAbility(slot);
    }

    public void DestroyAbilities()
    {
        for (var slot = 0; slot < Abilities.Length; slot++) TryDestroyAbility(slot);
    }

    public bool TryGetAbilityData(string id, [NotNullWhen(true)] out AbilityData? data) =>
        (data = hero.data.abilityData.FirstOrDefault(known => known.id == id)) is not null;

    /// <summary>What the player has chosen for a slot.</summary>
    public bool TryGetAbilityData(int slotIndex, [NotNullWhen(true)] out AbilityData? data) => TryGetAbilityData(currentAblities.slots[slotIndex], out data);

    public bool TryGetAbility(string id, [NotNullWhen(true)] out Ability? ability) =>
        (ability = Array.Find(Abilities, live => live?.data.id == id)) is not null;

    public void ReduceCooldown(float seconds)
    {
        foreach (var ability in Abilities) ability?.currentCoolDownTime -= seconds;
    }

    public void ReduceCooldownOfType(AbilityType type, float seconds)
    {
        foreach (var ability in Abilities)
            if (ability?.data.abiltyType == type) ability.currentCoolDownTime -= seconds;
    }

    /// <summary>Lets the class screen show as new what the player has not looked at yet.</summary>
    public void SetAbilityPrefs()
    {
        foreach (var ability in hero.data.abilityData)
        {
            var key = ViewedKey(ability);
            if (!App.Preferences.Has(key)) App.Preferences.Set(key, "false");
        }
    }

    public static bool WasViewed(AbilityData ability) => App.Preferences.Text(ViewedKey(ability), "false") != "false";

    /// <summary>Where this device remembers that the player has looked at an ability.</summary>
    public static string ViewedKey(AbilityData ability) => $"ViewedAbility_{ability.id}_{ability.ship_id}";
}
