/*
 * Plays sounds at nodes of the scene through one shared parallel composite, created on first use
 * and dropped by Destroy.
 */
using Diorama.Scenes;

namespace Brevonet;

public sealed class SceneAudioManager : BaseInstance<SceneAudioManager>
{
    private AudioCompositeBase? _node;

    public void Play(AudioCompositeType type, Node target, params int[] audioIds)
    {
        // Sounds in the scene never wait for each other.
        if (type != AudioCompositeType.Parallel)
            return;
        // Checked before CreateNode, whose CreateRoot may then still move the listener to the UI
        // camera.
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
        // The next Play creates a new composite, while sounds of the old one may still fade out.
        _node = null;
    }
}
