using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Every attack of every enemy as the player sees it: with its first sign, when it is about to fall, and after that. The hero stands still for it.</summary>
sealed class AttackPlay : Sheet
{
    static readonly float[] moments = [0.45f, 0.6f, 0.5f, 0.9f];
    static readonly Vector3 stage = new(-20, 0, -2);

    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        App.Scenes.Load("Training");
        App.RunFor(0.5f);
        var hero = HeroManager.localHero!;
        hero.isInvunerable = true;
        foreach (var species in App.Definitions.All<EnemyData>().Where(IsWanted))
        {
            UnitManager.Instance.DespawnAllEnemies();
            App.RunFor(3);
            hero.cc.Place.Position = stage + new Vector3(0, 0, 9);
            var enemy = UnitManager.Instance.TrySpawnUnit(1, species.id, EnemyRarity.Basic, EnemyRank.Minion, stage - new Vector3(0, 0, 9), SpawnCaller.worldWaveSpawner, 0)!;
            if (enemy is Boss) enemy.TakeDamage(new Damage(enemy.CurrentHp * 0.8f, DamageTarget.ENEMY));
            foreach (var attack in species.attacks.Keys)
            {
                for (var waited = 0; waited < 600 && enemy.StateMachine!.StateName != attack; waited++) App.RunFor(0.05f);
                foreach (var moment in moments)
                {
                    App.RunFor(moment);
                    yield return Seen($"{species.displayName}: {enemy.StateMachine!.StateName}");
                }
            }
        }
    }

    /// <summary>All, or those that the environment names.</summary>
    static bool IsWanted(EnemyData species) =>
        Environment.GetEnvironmentVariable("ENEMIES") is not { } names || names.Split(',').Contains(species.id.ToString());

    static Picture Seen(string text)
    {
        var (list, view) = (new DrawList(), App.Cameras.Main);
        view.ScreenSize = new Vector2(1280, 720);
        App.Visuals.Gather(list, view);
        var picture = new Picture(1280, 720);
        picture.Draw(list, view, App.Atmosphere);
        picture.DrawCanvas();
        picture.Write(text, 20, 20);
        return picture;
    }
}
