namespace Corvane;

/// <summary>
/// The light about the hero: that of the base, and on the way to another area more and more of that one's. It leaves runs, duels and the arena to their rooms.
/// </summary>
sealed class WorldLight : Component
{
    /// <summary>How long the way is on which the light changes.</summary>
    const float Dusk = 42;

    public required AreaData Base { get; init; }
    public required IReadOnlyList<Outskirt> Outskirts { get; init; }

    protected override void OnLateFrame()
    {
        if (Game.CurrentGameMode != GameMode.FreeRoam) return;
        var hero = (PhotonManager.localPlayer.OrNone() ?? Object).Place.Position;
        EffectsManager.ApplySettings(Base.effectData);
        foreach (var outskirt in Outskirts)
        {
            var part = 1 - Math.Clamp((Vector3.Distance(hero, outskirt.Centre) - Outskirt.Reach) / Dusk, 0, 1);
            if (part > 0) EffectsManager.Approach(outskirt.Area.effectData, part * part * (3 - 2 * part));
        }
    }
}
