using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>A component that exists once, from its first use on, on a node of its own that outlives scenes and bears its name.</summary>
internal static class Lasting<T> where T : Component, new()
{
    private static readonly PerSession<T?> Now = new(() => null);

    public static T Instance => Now.Value.OrNull() ?? (Now.Value = Find());

    private static T Find()
    {
        var name = typeof(T).Name;
        var node = Stage.Find(name, inactive: true) ?? new Node(name, Stage.Lasting);
        // One that a scene brings along would die with it.
        node.SetParent(Stage.Lasting);
        return node.Get<T>() ?? node.Add(new T());
    }
}
