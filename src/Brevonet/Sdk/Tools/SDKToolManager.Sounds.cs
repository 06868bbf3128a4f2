/*
 * Forwards requests about short sounds to the device by function name. Loading and unloading go by
 * path, while pausing, resuming and stopping go by the int soundId of a sound. Playing and
 * stopping one sound use Quiet, so these calls are not logged; volume is read through Noted and
 * the rest goes through Native.
 */
namespace VyrSDK;

// The device's own player for short sounds. If it returns 0, the game plays them itself.
public sealed partial class SDKToolManager
{
    public void PreloadEffect(string path) => Native.Tell("preloadEffect", path); // paths, each followed by a comma

    public int PlayEffect(string path, bool isLoop) => Quiet.Ask<string, bool, int>("playEffect", path, isLoop); // 0: the device can't play it

    /// <summary>
    /// Unlike the shorter overload, this one also sends pitch, pan and gain, in this order, under
    /// the same function name.
    /// </summary>
    public int PlayEffect(string path, bool isLoop, float pitch, float pan, float gain) =>
        Quiet.Ask<string, bool, float, float, float, int>("playEffect", path, isLoop, pitch, pan, gain);

    public void PauseEffect(int soundId) => Native.Tell("pauseEffect", soundId);
    public void ResumeEffect(int soundId) => Native.Tell("resumeEffect", soundId);
    public void StopEffect(int soundId) => Quiet.Tell("stopEffect", soundId);
    public void UnloadEffect(string path) => Native.Tell("unloadEffect", path);
    public void PauseAllEffects() => Native.Tell("pauseAllEffects");
    public void ResumeAllEffects() => Native.Tell("resumeAllEffects");
    public void StopAllEffects() => Native.Tell("stopAllEffects");
    public float GetEffectsVolume() => Noted.Ask<float>("getEffectsVolume");
    public void SetEffectsVolume(float volume) => Native.Tell("setEffectsVolume", volume);
    public void SetAudioFocus(bool isAudioFocus) => Native.Tell("setAudioFocus", isAudioFocus);

    public void End() => Native.Tell("end");
}
