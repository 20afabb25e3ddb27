/*
 * Renders the given seconds of the running mix and writes them as a 16-bit stereo WAV file; since
 * mixing moves the sound on, successive calls continue where the last ended.
 */
using System.Text;

namespace Corvane.Sounds;

/// <summary>Writes what the mix sounds like from now on.</summary>
static class WaveFile
{
    public static void Write(string path, float seconds)
    {
        var mix = new float[(int)(seconds * Sound.Rate) * 2];
        App.Sound.Mix(mix);

        using var file = new BinaryWriter(File.Create(path));
        var bytes = mix.Length * 2;
        file.Write(Encoding.ASCII.GetBytes("RIFF"));
        // Counts what follows this field: 4 + 24 + 8 header bytes plus the samples.
        file.Write(36 + bytes);
        file.Write(Encoding.ASCII.GetBytes("WAVEfmt "));
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Sound.Rate);
        file.Write(Sound.Rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write(Encoding.ASCII.GetBytes("data"));
        file.Write(bytes);
        foreach (var sample in mix) file.Write((short)(sample * short.MaxValue));
    }
}
