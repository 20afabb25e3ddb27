/*
 * Spawns a pack of crabs for each pack ability, wounds one member and takes up to four pictures as
 * time goes on. The stage is cleared before each pack, so that abilities don't mix.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>What packs can do together, in four moments each.</summary>
sealed class PackPlay : Sheet
{
    /// <summary>
    /// Each value is added to the time before it: with the 0.3 seconds after spawning, the pictures
    /// fall at 0.9, 1.7, 2.2 and 3.4 seconds.
    /// </summary>
    static readonly float[] moments = [0.6f, 0.8f, 0.5f, 1.2f];

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        Player.Begin(new(1280, 720));
        foreach (var ability in Enum.GetValues<EnemyPackAbility>().Where(ability => ability != EnemyPackAbility.NONE))
        {
            Guests.Clear(distance: 18);
            // Set before spawning, since the pack is made from this shared entry for crabs.
            UnitManager.Instance.enemyUnits[Enemies.CRAB].packAbilities = [EnemyPackAbility.NONE, ability];
            var pack = UnitManager.Instance.SpawnPackEnemies(Enemies.CRAB, EnemyRarity.ElitePack, Guests.Stage, 5, SpawnCaller.worldSpawner,
                new SpawnData { possibleUnits = [Enemies.CRAB] }, 3, hasLeader: true);
            App.RunFor(0.3f);
            // The damage equals the health the second member has left, so the pack must have at
            // least two.
            pack[1].TakeDamage(new Damage(pack[1].CurrentHp, DamageTarget.ENEMY));
            foreach (var moment in moments)
            {
                App.RunFor(moment);
                if (Next($"{ability}")) yield return Guests.Look(ability.ToString());
            }
        }
    }
}
