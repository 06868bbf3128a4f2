/*
 * Reuses scene nodes by name. GetObj takes an idle node or creates one from the template at folder
 * plus name, and RecycleObj deactivates a node and files it under its current name. The folder is
 * not part of the key, so it matters only when a node has to be created.
 */
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;

namespace Brevonet;

public sealed class SceneObjectPool
{
    private static readonly PerSession<SceneObjectPool> Pool = new(() => new SceneObjectPool());

    private readonly Dictionary<string, List<Node>> _idle = [];

    private SceneObjectPool() { }

    public static SceneObjectPool GetInstance => Pool.Value;

    public Node GetObj(string name, float x, float y, float z, string folder)
    {
        var node = TakeIdle(name) ?? Make(name, folder);
        node.Active = true;
        // Only the position is set on each use; a reused node keeps the rotation and scale it had
        // when it was recycled.
        node.Position = new Vector3(x, y, z);
        return node;
    }

    public void RecycleObj(Node node)
    {
        node.Active = false;
        if (!_idle.TryGetValue(node.Name, out var idle))
            _idle.Add(node.Name, idle = []);
        idle.Add(node);
    }

    // Idle nodes are destroyed with their scene, so these are skipped.
    private Node? TakeIdle(string name)
    {
        if (!_idle.TryGetValue(name, out var idle))
            return null;
        idle.RemoveAll(node => !node.IsAlive);
        if (idle.Count == 0)
            return null;
        // The node that has been idle longest goes first.
        var node = idle[0];
        idle.RemoveAt(0);
        return node;
    }

    private static Node Make(string name, string folder)
    {
        // The folder ends with a slash.
        var template = Assets.Now<Template>(folder + name) ?? throw new BrevonetException($"There is no layout '{folder}{name}'.");
        var node = GlobalEngineAPI.Instantiate(template);
        // RecycleObj files the node under this name, so renaming it in use would put it into
        // another list.
        node.Name = name;
        node.Rotation = Quaternion.Identity;
        return node;
    }
}
