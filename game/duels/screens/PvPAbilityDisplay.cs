/// <summary>The four abilities of a fighter.</summary>
public sealed class PvPAbilityDisplay : Component
{
    public readonly PvPAbilityPreview ability1 = new(), ability2 = new(), ability3 = new(), ability4 = new();

    public SceneObject Build() => new SceneObject("abilities", new Element { Size = new(0, 92), Flow = new Row { Gap = 18, Along = Align.Middle } }, this).With(
        ability1.Build(), ability2.Build(), ability3.Build(), ability4.Build());

    public void Setup(PhotonPlayerManager player)
    {
        // Slots count from 0, so ability1 shows Abilities[0] and ability4 shows Abilities[3]. An
        // empty slot hands on null, which clears the icon of an earlier fighter. The player's hero
        // must exist by now.
        PvPAbilityPreview[] previews = [ability1, ability2, ability3, ability4];
        foreach (var (slot, preview) in previews.Index()) preview.Setup(player.heroUnit.heroAbilities.Abilities[slot]?.data);
    }
}
