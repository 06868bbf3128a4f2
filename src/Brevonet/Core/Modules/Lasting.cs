using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>A component that is created on first use, on its own node, and survives scene changes.</summary>
internal static class Lasting<T> where T : Component, new()
{
    private static readonly PerSession<T?> Now = new(() => null);

    public static T Instance => Now.Value.OrNull() ?? (Now.Value = Find());

    private static T Find()
    {
        var name = typeof(T).Name;
        var node = Stage.Find(name, inactive: true) ?? new Node(name, Stage.Lasting);
        // A component that belongs to a scene would be destroyed with it.
        node.SetParent(Stage.Lasting);
        return node.Get<T>() ?? node.Add(new T());
    }
}
