/*
 * Creates the nodes and components of a parsed layout element, recursively. Build opens a hold on
 * the hooks, lets BuildNode create the whole tree, and then runs the additions collected on the
 * way, still within the hold. Names go into the scope that surrounds an element, and Follow
 * connects targets to the states that their rules depend on.
 */
using Diorama.Ui;

namespace Diorama.Scenes;

internal sealed class LayoutBuilder
{
    private readonly List<(Node Node, LayoutScope Scope, LayoutElement Element)> _additions = [];

    // The element gets its own namespace, but can use the states of the outer one.
    public static Node Build(LayoutElement element, Node? parent, LayoutScope? outer, bool active)
    {
        using (Node.HoldHooks())
        {
            var builder = new LayoutBuilder();
            var node = builder.BuildNode(element, parent, new LayoutScope(element.Space, outer), active);
            // Children come before their parents here. An addition that calls Build gets its own
            // builder, so this list doesn't change during the loop.
            foreach (var (owner, scope, source) in builder._additions)
            {
                foreach (var (add, attributes) in source.Additions)
                    Guard.Run(() => add(owner, new Attributes(attributes, scope)), attributes.Place);
            }
            return node;
        }
    }

    private Node BuildNode(LayoutElement element, Node? parent, LayoutScope scope, bool active)
    {
        var node = (Node)element.Kind.Make(element.Name, parent!);
        node.Scope = scope;
        // The first node built in a scope is its root; it is set before the children, which may
        // share the scope.
        scope.Root ??= node;
        node.Source = element;
        if (!active)
            node.Active = false;
        foreach (var set in element.Setters)
            set(node);

        // Children may belong in an inner node, such as the content of a scroll box, but
        // components and templates stay with the node itself.
        var home = (node as UiNode)?.ChildHome ?? node;
        foreach (var child in element.Children)
            BuildChild(child, node, home, scope);
        (node as UiNode)?.OnBuilt();
        Follow(node, node, element, scope);
        if (element.Additions.Count > 0)
            _additions.Add((node, scope, element));
        return node;
    }

    private void BuildChild(LayoutElement element, Node owner, Node home, LayoutScope scope)
    {
        if (element.IsComponent)
        {
            var component = element.Kind.Make("", owner);
            foreach (var set in element.Setters)
                set(component);
            Follow(component, owner, element, scope);
            return;
        }
        // An element with its own namespace gets a nested scope, yet its name is added to the
        // surrounding one, where its siblings can find it.
        var inner = element.Space == null ? scope : new LayoutScope(element.Space, scope);
        var node = BuildNode(element, element.IsTemplate ? owner : home, inner, !element.IsTemplate);
        if (element.Name.Length > 0)
            scope.Add(element.Name, node);
    }

    private static void Follow(object target, Node node, LayoutElement element, LayoutScope scope)
    {
        foreach (var rule in element.Rules)
        {
            // A rule whose state isn't found is skipped without a message.
            var state = rule.OfButton ? node.GetAbove<Button>()?.StateFor(rule.State) : scope.StateInReach(rule.State);
            state?.Add(target, rule);
        }
    }
}
