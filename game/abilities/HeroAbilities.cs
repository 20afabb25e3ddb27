/// <summary>What a hero can do beyond shooting.</summary>
public sealed class HeroAbilities : Component
{
    public HeroUnit hero = null!;

    /// <summary>What the player has chosen for the class.</summary>
    public CurrentAbilities currentAblities = new();

    /// <summary>Lets the class screen show as new what the player has not looked at yet.</summary>
    public void SetAbilityPrefs()
    {
        foreach (var ability in hero.data.abilityData)
        {
            var key = $"ViewedAbility_{ability.id}_{ability.ship_id}";
            if (!App.Preferences.Has(key)) App.Preferences.Set(key, "false");
        }
    }
}
