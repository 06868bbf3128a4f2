using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays sounds at the position of 3D objects, by id.</summary>
public sealed class SceneAudioManager : BaseInstance<SceneAudioManager>
{
    private AudioCompositeBase? _node;

    /// <param name="type">Must be <see cref="AudioCompositeType.Parallel"/>, because these sounds never wait for each other.</param>
    public void Play(AudioCompositeType type, Node target, params int[] audioIds)
    {
        if (type != AudioCompositeType.Parallel)
            return;
        if (AudioManager.Instance.Listener is null)
            AudioManager.Instance.MoveAudioListen(AudioMode.A3D);
        _node ??= AudioManager.Instance.CreateNode(type);
        _node?.Play(target, audioIds);
    }

    public void PauseAll(bool pause) => _node?.Pause(pause);

    public void PauseParallerNode(bool pause) => PauseAll(pause);

    public void StopAll() => Destroy();

    public void Destroy()
    {
        if (_node is not null)
            AudioManager.Instance.DestroyNode(_node.GetNodeId());
        _node = null;
    }
}
