using Diorama.Content;

namespace Diorama.Scenes;

/// <summary>The current scene, and searches in all nodes.</summary>
public static class Stage
{
    public static Node Scene => Tree.Scene; // each scene has a new one
    public static string SceneName => Tree.Scene.Name;
    public static IReadOnlyList<string> SceneNames => [.. Tree.Defined, .. Assets.List("scene").Select(static path => Path.GetFileNameWithoutExtension(path))];
    public static Node Lasting => Tree.Lasting; // its children survive a change of scene

    private static SceneTree Tree => Session.Current.Scenes;

    public static void Define(string name, Action<Node> build) => Tree.Define(name, build); // builds the scene by code

    public static bool IsDefined(string name) => Tree.Defined.Contains(name);

    /// <summary>Opens a defined scene, or else the layout "scene/<paramref name="name"/>". Null: there is none, or another was requested since.</summary>
    public static Task<Node?> Open(string name) => Tree.Open(name);

    /// <summary>Builds a second scene below the current one. It ends with the current one, or when its root is destroyed.</summary>
    public static Task<Node?> OpenBeside(string name) => Tree.OpenBeside(name);

    public static Node? Find(string name, bool inactive = false) => Tree.Find(static (node, text) => node.Name == text, name, inactive);

    public static Node? Tagged(string tag) => Tree.Find(static (node, text) => node.Tag == text, tag, inactive: false);

    public static T? First<T>() where T : class => Tree.First<T>();
}
