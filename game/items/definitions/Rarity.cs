/// <summary>How rare something is, with the colours and effects that say so.</summary>
public sealed class Rarity : Definition
{
    public enum RarityKey { none, common, rare, epic, legendary, mythic }

    public RarityKey rarity;

    /// <summary>Of texts, and of everything that shines for it.</summary>
    public Color color = Color.White;

    public Color inventoryModuleColor, levelBackingColor, innerRewardRarityColor, artifactSlotColor;
    public Image? statBacking, attributeIcon, labelImage, frameSprite;

    /// <summary>Around a pickup, and when it is collected.</summary>
    public Template particleSystemPrefab => field ??= Effect("Loot Glow", () => Effects.LootGlow(color));

    public Template pickupPS => field ??= Effect("Loot Burst", () => Effects.ImpactSparks(color, 3).AndEnd());

    /// <summary>The look of a portal that gives something of this rarity, and the burst when it is chosen.</summary>
    public Template portalPS => field ??= Effect("Portal Glow", () => Effects.Rise(SpriteShape.Star, color, 4));

    public Template portalCollectPS => field ??= Effect("Portal Burst", () => Effects.Teleport(color).AndEnd());

    public SceneObject SpawnParticleSystem(SceneObject parent, Vector3 scale)
    {
        var effect = particleSystemPrefab.Create(parent);
        effect.Place.LocalScale = scale;
        return effect;
    }

    public SceneObject SpawnPickUpParticleSystem(Place at) => pickupPS.Create(at.Position);

    /// <summary>The name in the current language, in small letters.</summary>
    public string Words => CVLocalization.GetTranslation($"{rarity}");

    /// <summary>The name in the current language. Only what can be rolled has one.</summary>
    public static string GetTranslatedRarityText(RarityKey key) => key switch
    {
        RarityKey.common => CVLocalization.GetTranslation("Common"),
        RarityKey.rare => CVLocalization.GetTranslation("Rare"),
        RarityKey.epic => CVLocalization.GetTranslation("Epic"),
        RarityKey.legendary => CVLocalization.GetTranslation("Legendary"),
        _ => "",
    };

    Template Effect(string name, Func<Particles> make) => new($"{name} {rarity}", () => new SceneObject(name, make()));
}
