using Diorama.Content;

namespace Diorama.Scenes;

/// <summary>The current scene, and searches in all nodes.</summary>
public static class Stage
{
    /// <summary>The root of the current scene. Each scene has a new one.</summary>
    public static Node Scene => Tree.Scene;

    public static string SceneName => Tree.Scene.Name;

    /// <summary>All scenes that can be opened.</summary>
    public static IReadOnlyList<string> SceneNames => [.. Tree.Defined, .. Assets.List("scene").Select(static path => Path.GetFileNameWithoutExtension(path))];

    /// <summary>Its children survive a change of scene.</summary>
    public static Node Lasting => Tree.Lasting;

    private static SceneTree Tree => Session.Current.Scenes;

    /// <summary>Registers a scene that is built by code.</summary>
    public static void Define(string name, Action<Node> build) => Tree.Define(name, build);

    public static bool IsDefined(string name) => Tree.Defined.Contains(name);

    /// <summary>Opens a defined scene, or else the layout "scene/<paramref name="name"/>". The old scene is destroyed before the new one is built.</summary>
    /// <returns>The root of the new scene. Null if it doesn't exist, or another scene was requested in the meantime.</returns>
    public static Task<Node?> Open(string name) => Tree.Open(name);

    /// <summary>Builds a second scene below the current one. It ends with the current one, or when its root is destroyed.</summary>
    /// <returns>Its root; null if the scene doesn't exist.</returns>
    public static Task<Node?> OpenBeside(string name) => Tree.OpenBeside(name);

    public static Node? Find(string name, bool inactive = false) => Tree.Find(static (node, text) => node.Name == text, name, inactive);

    public static Node? Tagged(string tag) => Tree.Find(static (node, text) => node.Tag == text, tag, inactive: false);

    public static T? First<T>() where T : class => Tree.First<T>();
}
