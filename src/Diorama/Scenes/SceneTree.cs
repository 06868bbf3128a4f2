/*
 * Keeps the roots of all nodes and replaces the current scene. Open and OpenBeside both wait for
 * Prepare, which turns a name into a build action, and then run that action on a new root.
 * Searches go through Lasting, then Scene, then the layers in the order they were added.
 */
using Diorama.Content;

namespace Diorama.Scenes;

/// <summary>All root nodes, and the change of scenes.</summary>
internal sealed class SceneTree : IDisposable
{
    private readonly Dictionary<string, Action<Node>> _definitions = [];
    private readonly List<Node> _layers = [];
    private int _requests;

    public SceneTree(Session session) => Components = new ComponentSchedule(session);

    public ComponentSchedule Components { get; }
    public Node Lasting { get; } = new SceneRoot("Lasting");
    public Node Scene { get; private set; } = new SceneRoot("");
    public double OpenedAt { get; private set; } // in Clock.Now
    public IEnumerable<Node> Roots => [Lasting, Scene, .. _layers]; // all nodes are below these
    public IReadOnlyCollection<string> Defined => _definitions.Keys; // scenes built by code

    public void AddLayer(Node root) => _layers.Add(root);

    public void Define(string name, Action<Node> build) => _definitions[name] = build;

    public async Task<Node?> Open(string name)
    {
        // Numbers the requests, so that only the latest opens. If "a" and then "b" are requested
        // before "a" is ready, "a" finds 2 instead of its 1 and returns null.
        var request = ++_requests;
        var build = await Prepare(name);
        if (build == null || request != _requests)
            return null;
        Scene.Die();
        Scene = new SceneRoot(name);
        OpenedAt = Session.Current.Time.GameNow;
        // Runs after Scene is set, so code in the build action already sees the new root as the
        // current scene.
        Guard.Run(() => build(Scene), $"Scene '{name}'");
        return Scene;
    }

    public async Task<Node?> OpenBeside(string name)
    {
        if (await Prepare(name) is not { } build)
            return null;
        // Scene is read after the wait, so the parent is the scene current by then, not the one at
        // the call.
        var root = new Node(name, Scene);
        Guard.Run(() => build(root), $"Scene '{name}'");
        return root;
    }

    public Node? Find(Func<Node, string, bool> fits, string text, bool inactive)
    {
        var found = Find(Lasting, fits, text, inactive) ?? Find(Scene, fits, text, inactive);
        for (var i = 0; found == null && i < _layers.Count; i++)
            found = Find(_layers[i], fits, text, inactive);
        return found;
    }

    public T? First<T>() where T : class
    {
        var found = Lasting.First<T>() ?? Scene.First<T>();
        for (var i = 0; found == null && i < _layers.Count; i++)
            found = _layers[i].First<T>();
        return found;
    }

    public void Dispose()
    {
        Scene.Die();
        foreach (var layer in _layers)
            layer.Die();
        Lasting.Die();
    }

    // Loads the layout of the scene. Continues in a later frame.
    private async Task<Action<Node>?> Prepare(string name)
    {
        if (_definitions.TryGetValue(name, out var build))
        {
            // Without this, a scene built by code would replace the current one while the caller
            // is still inside Open.
            await Task.Yield();
            return build;
        }
        if (await Assets.Load<Template>("scene/" + name) is { } layout)
            return root => layout.Create(root);
        Log.Error($"There is no scene '{name}'.");
        return null;
    }

    /// <summary>
    /// Tests the direct children before going deeper, but never the given root itself. Unless
    /// inactive nodes are wanted, an inactive child is skipped with everything below it.
    /// </summary>
    private static Node? Find(Node above, Func<Node, string, bool> fits, string text, bool inactive)
    {
        foreach (var child in above.ChildSpan)
            if ((inactive || child.IsActiveInTree) && fits(child, text))
                return child;
        foreach (var child in above.ChildSpan)
            if ((inactive || child.IsActiveInTree) && Find(child, fits, text, inactive) is { } found)
                return found;
        return null;
    }
}
