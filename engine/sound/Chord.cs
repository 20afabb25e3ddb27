namespace Corvane.Engine;

/// <summary>A chord by its usual name, such as "Am7" or "F#maj7". Its tones are counted upwards from 1, over as many octaves as one likes.</summary>
readonly struct Chord
{
    const string Names = "C D EF G A B";

    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["add9"] = [0, 4, 7, 14],
        ["madd9"] = [0, 3, 7, 14],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["dim"] = [0, 3, 6],
    };

    readonly int root;
    readonly int[] steps;

    public Chord(string name)
    {
        var isSharp = name.Length > 1 && name[1] == '#';
        root = Names.IndexOf(name[0]) + (isSharp ? 1 : 0);
        if (!char.IsLetter(name[0]) || root < 0 || !kinds.TryGetValue(name[(isSharp ? 2 : 1)..], out steps!))
            throw new FormatException($"\"{name}\" is no chord");
    }

    /// <summary>The note of a tone. Chords from G upwards lie an octave lower, so that one is never far from the next.</summary>
    public int Note(int tone, int octave)
    {
        var (up, index) = Math.DivRem(tone - 1, steps.Length);
        return 12 * (octave + 1 + up) + (root > 6 ? root - 12 : root) + steps[index];
    }
}
