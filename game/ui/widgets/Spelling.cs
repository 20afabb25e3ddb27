/*
 * Grows a label's text by the share of real time that has passed, once a frame.
 */
namespace Corvane.UI;

/// <summary>Lets a text appear letter by letter.</summary>
static class Spelling
{
    public static IEnumerator<Wait> Spell(this Label label, string text, float seconds)
    {
        for (var time = 0f; time < seconds; time += App.Time.RealDelta)
        {
            label.Text = text[..(int)(text.Length * time / seconds)];
            yield return Wait.NextFrame;
        }
        // The loop ends short of the whole text, and does not run at all for zero seconds.
        label.Text = text;
    }
}
