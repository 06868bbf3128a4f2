using Diorama.Scenes;
using Diorama.Sounds;

namespace Brevonet;

/// <summary>The small steps that all sounds share.</summary>
public static class AudioSourceHelper
{
    /// <summary>A number from <paramref name="min"/> up to, but without, <paramref name="max"/> that isn't taken.</summary>
    public static int RandomId(int min, int max, List<int> taken) => Utils.RandomId(min, max, taken);

    /// <summary>Null without a parent.</summary>
    public static AudioSource? CreateAudioSource(Node? parent, string name, bool isInSpace = false) =>
        parent.OrNull() is null ? null : new Node(name, parent).Add(new AudioSource { IsInSpace = isInSpace });

    public static void DestroyAudioSource(AudioSource? source) => GlobalEngineAPI.Destroy(source.OrNull()?.Node);

    /// <summary>Completes within the call when the clip is loaded; null when there is none.</summary>
    public static Task<SoundClip?> LoadAudioClip(string path)
    {
        var loading = new TaskCompletionSource<SoundClip?>();
        ResLoadHelper.LoadAssetNow(path, info => loading.SetResult(info.mainObject as SoundClip));
        return loading.Task;
    }

    /// <summary>For sounds that won't be heard again soon: the next time they come some frames late.</summary>
    public static void UnLoadAudioClip(string path) => GameFrameEntry.GetModule<ResourcesModule>().UnloadUnusedBundle(path);
}
