using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Diorama.Sounds;

/// <summary>The sound device. It requests samples from the mixer on its own thread.</summary>
internal sealed class Speaker : IDisposable
{
    // raylib plays a centred stream at this share of its volume.
    private const float MiddleShare = 0.6875f;

    private static Mixer? _mixer;

    private readonly Task _opening;

    // The device opens in the background, since this can take a while. Until then, and without a device, no samples are requested.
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

    // An exception that leaves this method would end the program.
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
