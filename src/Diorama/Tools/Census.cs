/*
 * Builds one list of loaded assets, other GPU objects, and the nodes, components and animations of
 * the scenes. Assets and GPU objects describe themselves, while Of describes what Below finds in
 * the node trees. The kind only filters the finished list, so asking for one kind is no faster.
 */
using Diorama.Scenes;

namespace Diorama.Tools;

/// <summary>Lists everything that the game has in memory.</summary>
public static class Census
{
    // Slow, so it isn't for every frame.
    public static IReadOnlyList<LoadedObject> Take(LoadedKind? kind = null)
    {
        var session = Session.Current;
        var nodes = session.Scenes.Roots.SelectMany(Below).ToList();
        // Transitions need Distinct because several nodes may share one.
        LoadedObject[] all =
        [
            .. session.Assets.Loaded.Concat(Living.OnGpu).Select(static item => item.Describe()),
            .. nodes.Select(static node => Of(LoadedKind.Node, node.Name, node)),
            .. nodes.SelectMany(static node => node.Components.Select(component => Of(LoadedKind.Component, node.Name, component))),
            .. nodes.SelectMany(static node => node.Transitions).Distinct().Select(static transition => Of(LoadedKind.Animation, transition.Name, transition)),
        ];
        return kind == null ? all : Array.FindAll(all, item => item.Kind == kind);
    }

    private static IEnumerable<Node> Below(Node node) => node.Children.SelectMany(Below).Prepend(node);

    /// <summary>
    /// The size follows from the type alone, not from what the object holds.
    /// </summary>
    private static LoadedObject Of(LoadedKind kind, string name, object item) => new(kind, name, item.GetType().Name, ObjectSize.Of(item.GetType()));
}
