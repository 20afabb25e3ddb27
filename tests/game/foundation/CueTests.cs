/*
 * Collects the cues of the game's assembly and measures the samples of each synthesised one, whose
 * peak must lie between 0.1 and 0.95.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class CueTests : HeadlessTest
{
    [Fact]
    public void Every_cue_is_audible_and_neither_clips_nor_clicks_at_its_ends()
    {
        App.Sound.Collect(typeof(GameSettingsData).Assembly);
        var synths = App.Sound.Cues.OfType<Synth>().ToArray();
        Assert.NotEmpty(synths);
        Assert.All(synths, cue =>
        {
            var samples = cue.Samples.ToArray();
            Assert.InRange(samples.Max(MathF.Abs), 0.1f, 0.95f);
            // A looping cue may start and stop at any level; the others must begin and fade out
            // near zero.
            if (cue.LoopLength is not null) return;
            Assert.InRange(MathF.Abs(samples[0]), 0, 0.02f);
            Assert.InRange(samples[^50..].Max(MathF.Abs), 0, 0.01f);
        });
    }
}
