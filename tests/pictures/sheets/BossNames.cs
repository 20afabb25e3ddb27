/*
 * Shows the introduction screen for each boss by calling it directly, without spawning the boss.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>How each boss is introduced, with its name.</summary>
sealed class BossNames : Sheet
{
    const float SecondsToName = 2.6f;

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        Player.Begin(Player.Screens[1]);
        foreach (var id in (Enemies[])[Enemies.ROACH, Enemies.GOLEM, Enemies.DRAGON, Enemies.ELEMENTAL, Enemies.MIND_READER, Enemies.TENTACLE])
        {
            // Each introduction stands alone, so an unwanted one is skipped together with its
            // waiting time.
            if (!Next(id.ToString())) continue;
            // Definitions are looked up in lower case: MIND_READER becomes mind_reader.
            BossScreen.Instance.Setup(App.Definitions.Find<EnemyData>($"{id}".ToLowerInvariant())!, null);
            App.RunFor(SecondsToName);
            yield return Player.Look();
            App.RunFor(SecondsToName);
        }
    }
}
