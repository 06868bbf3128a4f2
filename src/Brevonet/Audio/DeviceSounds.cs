using VyrSDK;

namespace Brevonet;

/// <summary>The device's own player for short sounds. Where it answers 0 the game plays them itself.</summary>
internal static class DeviceSounds
{
    private static readonly NativeCalls Device = new(null);

    public static void PreloadEffect(string paths) => Device.Tell("preloadEffect", paths);

    public static int PlayEffect(string path, float gain) => Device.Ask<string, bool, float, float, float, int>("playEffect", path, false, 1, 0, gain);

    public static void StopEffect(int effect) => Device.Tell("stopEffect", effect);

    public static void SetEffectsVolume(float volume) => Device.Tell("setEffectsVolume", volume);

    public static void End() => Device.Tell("end");
}
