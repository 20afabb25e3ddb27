using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>Lets the device play the mix. Without a sound card nothing happens, and the game goes on in silence.</summary>
public static unsafe class SoundCard
{
    static AudioStream stream;

    public static void Open()
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady()) return;
        stream = Raylib.LoadAudioStream(Sound.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        App.Sound.Open();
        Raylib.PlayAudioStream(stream);
    }

    public static void Mute(bool isMute)
    {
        if (Raylib.IsAudioDeviceReady()) Raylib.SetMasterVolume(isMute ? 0 : 1);
    }

    public static void Close()
    {
        if (!Raylib.IsAudioDeviceReady()) return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Runs on the device's own thread, out of which no error may come.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        var output = new Span<float>(buffer, (int)frames * 2);
        try { App.Sound.Mix(output); }
        catch (Exception e)
        {
            output.Clear();
            Log.Error(e);
        }
    }
}
