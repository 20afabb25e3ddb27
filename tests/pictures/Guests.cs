using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Enemies on the open part of the training ground, before a hero that nothing can hurt.</summary>
static class Guests
{
    public static readonly Vector3 Stage = new(-20, 0, -2);

    /// <summary>Sends away whoever was there, and puts one enemy before the hero.</summary>
    public static EnemyUnit Meet(Enemies id, float distance)
    {
        Clear(distance);
        return UnitManager.Instance.TrySpawnUnit(1, id, EnemyRarity.Basic, EnemyRank.Minion, Stage - new Vector3(0, 0, distance / 2),
            SpawnCaller.worldWaveSpawner, 0)!;
    }

    public static void Clear(float distance)
    {
        UnitManager.Instance.DespawnAllEnemies();
        App.RunFor(3);
        HeroManager.localHero!.isInvunerable = true;
        HeroManager.localHero.cc.Place.Position = Stage + new Vector3(0, 0, distance / 2);
    }

    public static Picture Look(string text)
    {
        var picture = Player.Look();
        picture.Write(text, 20, 690);
        return picture;
    }
}
