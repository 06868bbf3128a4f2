/*
 * Plays a sound once, through the device's player if that takes it. The base class then runs the
 * clip muted, just to know when the sound ends.
 */
using Diorama.Scenes;
using VyrSDK;

namespace Brevonet;

public sealed class AudioOnceAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    private const int NotPlayed = 0;

    private int _effect;

    public override void RefreshAudioVolume(VoiceType type, float volume)
    {
        // The muted clip needs no new volume then; the device gets the row's factor times the
        // setting, such as 0.5 * 0.8 = 0.4.
        if (_effect == NotPlayed)
            base.RefreshAudioVolume(type, volume);
        else if (type == S_VoiceType)
            SDKToolManager.Instance.SetEffectsVolume(Vol * volume);
    }

    protected override bool OnPlay(AudioData row)
    {
        // The device may have its own player for short sounds.
        if (AudioManager.Instance.GetAndroidAudioID(row.id) is { Length: > 0 } path)
            _effect = SDKToolManager.Instance.PlayEffect(path, isLoop: false, pitch: 1, pan: 0, gain: Vol * GetSettingVolume());
        return _effect == NotPlayed;
    }

    protected override void OnDispose()
    {
        if (_effect != NotPlayed)
            SDKToolManager.Instance.StopEffect(_effect);
    }
}
