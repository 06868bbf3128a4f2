using Diorama;
using Diorama.Motion;

namespace Brevonet;

/// <summary>Knows all sounds of the game and the player's two volumes. <see cref="UIAudioManager"/> plays them.</summary>
public sealed class AudioManager : BaseInstance<AudioManager>
{
    private const string ShortSounds = "audio/once/";

    private readonly LazyTable<int, AudioData> _sounds = new("AudioConfig", "Audio", row => row.id, row => row.Vol /= 100);

    /// <summary>Reads the short sounds ahead, so that they answer a tap at once.</summary>
    /// <param name="sounds">Null: those of the table.</param>
    public void InitAudioManager(List<AudioData>? sounds = null)
    {
        if (sounds is not null)
            _sounds.Set(sounds.ToDictionary(sound => sound.id));
        Routine.Run(ReadAhead);
    }

    public AudioData? GetAudioData(int audioId) => _sounds.Find(audioId);

    /// <summary>Music and sounds. It is heard at once and kept for the next start.</summary>
    public void SetGameVolume(float volume)
    {
        SetMusicGameVolume(VoiceType.Music, volume);
        SetMusicGameVolume(VoiceType.Sound, volume);
    }

    public void SetMusicGameVolume(VoiceType type, float volume)
    {
        if (type == VoiceType.Music)
            GlobalData.MusicGameVolume = volume;
        else
            GlobalData.SoundGameVolume = volume;
        MsgDispatcher.SendMessage(GlobalEventType.GlobalVolumeChange, type, volume);
    }

    /// <summary>Silence; the sounds are read or handed over anew.</summary>
    public void Destroy()
    {
        // What fades ends at the second call.
        UIAudioManager.Instance.StopAll();
        UIAudioManager.Instance.StopAll();
        _sounds.Forget();
    }

    /// <summary>One a frame: the first screen is being read at the same time.</summary>
    private async Task ReadAhead(CancellationToken stop)
    {
        foreach (var sound in _sounds.All.Where(sound => sound.ResPath.StartsWith(ShortSounds, StringComparison.OrdinalIgnoreCase)).ToList())
        {
            ResLoadHelper.LoadAsset(sound.ResPath, null);
            await Wait.Frame(stop, TimeKind.Always);
        }
    }

    internal static float VolumeOf(VoiceType type) => type == VoiceType.Music ? GlobalData.MusicGameVolume : GlobalData.SoundGameVolume;
}
