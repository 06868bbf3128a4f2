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
        foreach (var sound in _sounds.All)
            if (sound.ResPath.StartsWith(ShortSounds, StringComparison.OrdinalIgnoreCase))
                ResLoadHelper.LoadAsset(sound.ResPath, null);
    }

    public AudioData? GetAudioData(int audioId) => _sounds.Find(audioId);

    /// <summary>Music and sounds. It is heard at once and kept for the next start.</summary>
    public void SetGameVolume(float volume)
    {
        SetMusicGameVolume(VoiceType.Music, volume);
        SetMusicGameVolume(VoiceType.Sound, volume);
        UserDataPrefs.OnSave();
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

    internal static float VolumeOf(VoiceType type) => type == VoiceType.Music ? GlobalData.MusicGameVolume : GlobalData.SoundGameVolume;
}
