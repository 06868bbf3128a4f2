using Diorama.Content;

namespace Diorama.Scenes;

/// <summary>The current scene, and finding things in everything that is there.</summary>
public static class Stage
{
    /// <summary>The root of the current scene; another node after each change of scenes.</summary>
    public static Node Scene => Tree.Scene;

    public static string SceneName => Tree.Scene.Name;

    /// <summary>All scenes that can be opened by name.</summary>
    public static IReadOnlyList<string> SceneNames => [.. Tree.Defined, .. Assets.List("scene").Select(static path => Path.GetFileNameWithoutExtension(path))];

    /// <summary>What hangs below it survives changes of scenes.</summary>
    public static Node Lasting => Tree.Lasting;

    private static SceneTree Tree => Session.Current.Scenes;

    /// <summary>A scene built by code.</summary>
    public static void Define(string name, Action<Node> build) => Tree.Define(name, build);

    public static bool IsDefined(string name) => Tree.Defined.Contains(name);

    /// <summary>Changes to a defined scene or else to the layout "scene/<paramref name="name"/>". The old scene is gone before the new one is built.</summary>
    /// <returns>The root of the new scene. Null when there is none of that name, or another was asked for in the meantime.</returns>
    public static Task<Node?> Open(string name) => Tree.Open(name);

    /// <summary>Builds another scene below the current one. It ends with that, or when its root is destroyed.</summary>
    /// <returns>Its root; null when there is no scene of that name.</returns>
    public static Task<Node?> OpenBeside(string name) => Tree.OpenBeside(name);

    public static Node? Find(string name, bool inactive = false) => Tree.Find(static (node, text) => node.Name == text, name, inactive);

    public static Node? Tagged(string tag) => Tree.Find(static (node, text) => node.Tag == text, tag, inactive: false);

    public static T? First<T>() where T : class => Tree.First<T>();
}
