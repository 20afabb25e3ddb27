/*
 * Meets one boss after another, photographs its arrival, then deals it damage equal to its health
 * and photographs its end. Guests.Meet sends the former boss away first.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>How each boss comes, and how it ends.</summary>
sealed class BossEvents : Sheet
{
    static readonly Enemies[] bosses = [Enemies.GOLEM, Enemies.DRAGON, Enemies.ELEMENTAL, Enemies.MIND_READER, Enemies.ROACH, Enemies.TENTACLE];
    /// <summary>
    /// Each number is the wait since the picture before, so the arrival is seen after 0.3, 0.8 and
    /// 1.2 seconds.
    /// </summary>
    static readonly float[] coming = [0.3f, 0.5f, 0.4f], end = [0.7f, 1, 0.75f, 0.15f, 0.6f];

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        Player.Begin(new(1280, 720));
        foreach (var id in bosses)
        {
            var boss = Guests.Meet(id, distance: 18);
            foreach (var moment in coming)
            {
                // Time passes whether or not the picture is asked for, so the later moments stay
                // the same.
                App.RunFor(moment);
                if (Next($"{boss.data!.displayName} comes")) yield return Guests.Look($"{boss.data!.displayName} comes");
            }
            boss.TakeDamage(new Damage(boss.CurrentHp, DamageTarget.ENEMY));
            foreach (var moment in end)
            {
                App.RunFor(moment);
                if (Next($"{boss.data!.displayName} ends")) yield return Guests.Look($"{boss.data!.displayName} ends");
            }
        }
    }
}
