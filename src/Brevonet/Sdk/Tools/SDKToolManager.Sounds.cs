namespace VyrSDK;

// The device's own player for short sounds. If it returns 0, the game plays them itself.
public sealed partial class SDKToolManager
{
    /// <param name="path">One or more paths, each followed by a comma.</param>
    public void PreloadEffect(string path) => Native.Tell("preloadEffect", path);

    /// <returns>The playback id; 0 if the device can't play the sound.</returns>
    public int PlayEffect(string path, bool isLoop) => Quiet.Ask<string, bool, int>("playEffect", path, isLoop);

    /// <inheritdoc cref="PlayEffect(string, bool)"/>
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

    /// <summary>Called when the game stops playing sounds.</summary>
    public void End() => Native.Tell("end");
}
