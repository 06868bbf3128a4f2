/*
 * Creates and destroys the nodes that carry sounds, and loads their clips.
 */
using Diorama.Scenes;
using Diorama.Sounds;

namespace Brevonet;

public static class AudioSourceHelper
{
    public static int RandomId(int min, int max, List<int> taken) => Utils.RandomId(min, max, taken);

    /// <summary>
    /// Each source gets a node of its own, which DestroyAudioSource removes with it. Null if the
    /// parent is missing or destroyed.
    /// </summary>
    public static AudioSource? CreateAudioSource(Node? parent, string name, bool isInSpace = false) =>
        parent.OrNull() is null ? null : new Node(name, parent).Add(new AudioSource { IsInSpace = isInSpace });

    public static void DestroyAudioSource(AudioSource? source) => GlobalEngineAPI.Destroy(source.OrNull()?.Node);

    /// <summary>
    /// Turns the loader's callback into a task; the result is null when the asset isn't a
    /// SoundClip.
    /// </summary>
    public static Task<SoundClip?> LoadAudioClip(string path)
    {
        var loading = new TaskCompletionSource<SoundClip?>();
        ResLoadHelper.LoadAssetNow(path, info => loading.SetResult(info.mainObject as SoundClip));
        return loading.Task;
    }

    public static void UnLoadAudioClip(string path) => GameFrameEntry.GetModule<ResourcesModule>().UnloadUnusedBundle(path);
}
