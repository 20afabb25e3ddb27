using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>
/// Every attack of every enemy as the player sees it: with its first sign, when it is about to fall, and after that. The hero stands still for it.
/// The environment variable ENEMIES names those to draw, as in "CRAB,GOLEM".
/// </summary>
sealed class AttackPlay : Sheet
{
    static readonly float[] moments = [0.45f, 0.6f, 0.5f, 0.9f];

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        Player.Begin(new(1280, 720));
        foreach (var species in App.Definitions.All<EnemyData>().Where(IsWanted))
        {
            var enemy = Guests.Meet(species.id, distance: 18);
            if (enemy is Boss) enemy.TakeDamage(new Damage(enemy.CurrentHp * 0.8f, DamageTarget.ENEMY));
            foreach (var attack in species.attacks.Keys)
            {
                for (var waited = 0; waited < 600 && enemy.StateMachine!.StateName != attack; waited++) App.RunFor(0.05f);
                foreach (var moment in moments)
                {
                    App.RunFor(moment);
                    if (Next($"{species.displayName} {attack}")) yield return Guests.Look($"{species.displayName}: {enemy.StateMachine!.StateName}");
                }
            }
        }
    }

    static bool IsWanted(EnemyData species) =>
        Environment.GetEnvironmentVariable("ENEMIES") is not { } names || names.Split(',').Contains(species.id.ToString());
}
