using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Diorama.Sounds;

/// <summary>The machine's sound device. It asks the mixer for samples on a thread of its own.</summary>
internal sealed class Speaker : IDisposable
{
    /// <summary>The library takes this share of a stream that stands in the middle, for each side.</summary>
    private const float MiddleShare = 0.6875f;

    private static Mixer? _mixer;

    private readonly Task _opening;

    /// <summary>Finding the device can take a while; until then, and without one, nobody asks for samples.</summary>
    public Speaker(Mixer mixer)
    {
        _mixer = mixer;
        _opening = Task.Run(Open);
    }

    public void Dispose()
    {
        _opening.Wait();
        if (Raylib.IsAudioDeviceReady())
            Raylib.CloseAudioDevice();
        _mixer = null;
    }

    private static unsafe void Open()
    {
        AlsaMessages.Silence();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Warn("There is no sound device: the game plays on silently.");
            return;
        }
        var stream = Raylib.LoadAudioStream(SoundSamples.Rate, 32, 2);
        Raylib.SetAudioStreamVolume(stream, 1 / MiddleShare);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>An exception that got out of here would end the program.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe void Fill(void* output, uint frames)
    {
        try
        {
            _mixer?.Mix(new Span<float>(output, (int)frames * 2));
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
