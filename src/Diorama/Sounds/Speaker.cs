using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Diorama.Sounds;

/// <summary>The sound device. It requests samples from the mixer on its own thread.</summary>
internal sealed class Speaker : IDisposable
{
    // raylib plays a centred stream at this share of its volume.
    private const float MiddleShare = 0.6875f;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    private static Mixer? _mixer;
    private static AudioStream? _stream;

    private Task _opening;

    // The device opens in the background, since this can take a while. Until then, and without a device, no samples are requested.
    public Speaker(Mixer mixer)
    {
        _mixer = mixer;
        _opening = Task.Run(Open);
    }

    // For a device that was connected later. After the death of the sound server this does nothing, since the old device never closes.
    public void OpenAgain()
    {
        if (!_opening.IsCompleted)
            return;
        _opening = Task.Run(static () =>
        {
            Close();
            Open();
        });
    }

    public void Dispose()
    {
        // A device whose sound server has died never closes, and would keep the program from ending.
        _opening.ContinueWith(static _ => Close(), TaskScheduler.Default).Wait(Patience);
        _mixer = null;
    }

    private static void Close()
    {
        // raylib would keep the stream, and play it twice on the next device.
        if (_stream is { } stream)
            Raylib.UnloadAudioStream(stream);
        _stream = null;
        if (Raylib.IsAudioDeviceReady())
            Raylib.CloseAudioDevice();
    }

    private static unsafe void Open()
    {
        AlsaMessages.Silence();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.WarnOnce("There is no sound device: the game plays on silently.");
            return;
        }
        var stream = Raylib.LoadAudioStream(SoundSamples.Rate, 32, 2);
        Raylib.SetAudioStreamVolume(stream, 1 / MiddleShare);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        _stream = stream;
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
