using Diorama.Scenes;
using Diorama.Sounds;

namespace Brevonet;

public static class AudioSourceHelper
{
    /// <summary>A number that isn't taken, from <paramref name="min"/> up to, but not including, <paramref name="max"/>.</summary>
    public static int RandomId(int min, int max, List<int> taken) => Utils.RandomId(min, max, taken);

    /// <summary>Null without a parent.</summary>
    public static AudioSource? CreateAudioSource(Node? parent, string name, bool isInSpace = false) =>
        parent.OrNull() is null ? null : new Node(name, parent).Add(new AudioSource { IsInSpace = isInSpace });

    public static void DestroyAudioSource(AudioSource? source) => GlobalEngineAPI.Destroy(source.OrNull()?.Node);

    /// <summary>Completes immediately if the clip is loaded; null if it doesn't exist.</summary>
    public static Task<SoundClip?> LoadAudioClip(string path)
    {
        var loading = new TaskCompletionSource<SoundClip?>();
        ResLoadHelper.LoadAssetNow(path, info => loading.SetResult(info.mainObject as SoundClip));
        return loading.Task;
    }

    /// <summary>Unloads a clip. The next time it starts some frames late.</summary>
    public static void UnLoadAudioClip(string path) => GameFrameEntry.GetModule<ResourcesModule>().UnloadUnusedBundle(path);
}
