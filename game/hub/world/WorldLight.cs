namespace Corvane;

/// <summary>
/// The light about the hero: that of the base, and on the way to another area more and more of that one's. It leaves runs, duels and the arena to their rooms.
/// </summary>
sealed class WorldLight : Component
{
    /// <summary>How long the way is on which the light changes.</summary>
    const float Dusk = 42;

    public required EffectsData Base { get; init; }
    public required (Vector3 Centre, EffectsData Light)[] Outskirts { get; init; }

    protected override void OnLateFrame()
    {
        if (Game.CurrentGameMode != GameMode.FreeRoam) return;
        var hero = (PhotonManager.localPlayer.OrNone() ?? Object).Place.Position;
        EffectsManager.ApplySettings(Base);
        foreach (var (centre, light) in Outskirts)
        {
            var part = 1 - Math.Clamp((Vector3.Distance(hero, centre) - Outskirt.Reach) / Dusk, 0, 1);
            if (part > 0) EffectsManager.Approach(light, part * part * (3 - 2 * part));
        }
    }
}
