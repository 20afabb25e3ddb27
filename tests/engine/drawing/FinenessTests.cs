/*
 * Checks how Fineness sets the picture's resolution from the length of frames. Each test feeds
 * Follow with frame times, the finest value allowed and the wanted rate, and looks at the value it
 * returns.
 */
namespace Corvane.Engine.Tests;

public sealed class FinenessTests
{
    const float Finest = 1.5f;

    /// <summary>A frame's time is that of everything else, and that of the world at the window's own fineness times its points.</summary>
    [Theory]
    [InlineData(0.002f, 0.004f, 1.5f, 1.5f)]
    [InlineData(0.006f, 0.02f, 0.9f, 1.2f)]
    [InlineData(0.02f, 0.08f, 0.8f, 0.8f)]
    public void The_picture_is_as_fine_as_the_machine_can_keep_up_with(float rest, float world, float coarsest, float finest)
    {
        var fineness = new Fineness();
        var (now, changes) = (Finest, 0);
        for (var second = 0f; second < 120; )
        {
            // The world's cost grows with the square of the fineness, and no frame is shorter than
            // 1/60. In the first row 0.002 + 0.004 * 2.25 = 0.011 fits, so it stays at 1.5; the
            // third takes 0.071 even at 0.8.
            var seconds = MathF.Max(1 / 60f, rest + world * now * now);
            second += seconds;
            var next = fineness.Follow(seconds, Finest, 60);
            if (next != now) changes++;
            now = next;
        }
        Assert.InRange(now, coarsest - 0.001f, finest + 0.001f);
        // Few changes in two minutes mean that it settles instead of swinging to and fro.
        Assert.InRange(changes, 0, 12);
    }

    [Fact]
    public void A_rate_that_the_player_chose_is_no_sign_of_a_slow_machine()
    {
        var fineness = new Fineness();
        for (var i = 0; i < 100; i++) Assert.Equal(Finest, fineness.Follow(1 / 30f, Finest, 30));
    }

    [Fact]
    public void A_few_long_frames_change_nothing()
    {
        var fineness = new Fineness();
        // The average is about 0.05 seconds, far above 1/60, so judging by the average would
        // wrongly coarsen the picture.
        for (var i = 0; i < 200; i++) Assert.Equal(Finest, fineness.Follow(i % 5 == 0 ? 0.2f : 0.012f, Finest, 60));
    }
}
