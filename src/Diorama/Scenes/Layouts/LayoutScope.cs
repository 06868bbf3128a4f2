/*
 * Keeps the named nodes, states and transitions of one built copy of a layout. The constructor
 * makes new state sets and transitions from the plans of a LayoutSpace, and LayoutBuilder adds the
 * root and the nodes afterwards. Named, State and Transition look only in this scope and log a
 * warning when they return null; StateInReach also climbs through the outer scopes, silently.
 */
using System.Globalization;
using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>One instance of a layout, with its namespace, states and transitions.</summary>
internal sealed class LayoutScope
{
    private readonly Dictionary<string, Node> _nodes = [];
    private readonly List<StateSet> _states = [];
    private readonly List<Transition> _transitions = [];
    private readonly LayoutScope? _outer;

    public LayoutScope(LayoutSpace? space, LayoutScope? outer)
    {
        _outer = outer;
        if (space == null)
            return;
        foreach (var state in space.States)
            _states.Add(new StateSet(state.Name, state.Pages));
        // No nodes are registered yet when the transitions are created.
        foreach (var transition in space.Transitions)
            _transitions.Add(new Transition(transition, this));
    }

    public Node? Root { get; set; }

    public IReadOnlyList<StateSet> States => _states;

    public IReadOnlyList<Transition> Transitions => _transitions;

    public IReadOnlyDictionary<string, Node> Nodes => _nodes;

    /// <summary>
    /// The first node with a name keeps it; later ones are ignored.
    /// </summary>
    public void Add(string name, Node node) => _nodes.TryAdd(name, node);

    public T? Named<T>(string name) where T : class
    {
        if (!_nodes.TryGetValue(name, out var node))
            Log.WarnOnce($"The layout has no element '{name}'.");
        else if (node.Get<T>() is { } found)
            return found;
        else
            Log.WarnOnce($"The element '{name}' is a {node.GetType().Name}, not a {typeof(T).Name}.");
        return null;
    }

    public StateSet? State(string name) => Find(_states, name, static state => state.Name, "state");

    public Transition? Transition(string name) => Find(_transitions, name, static transition => transition.Name, "transition");

    public StateSet? StateInReach(string name) => _states.Find(state => state.Name == name) ?? _outer?.StateInReach(name);

    public Node Duplicate(Node original, Node? parent, bool active)
    {
        var source = original.Source!;
        // Build always creates a new scope. For a source with its own namespace that scope
        // replaces this one, so it goes under _outer; otherwise it goes under this one, whose
        // states the copy keeps using. Without a parent, the copy joins the original's.
        return LayoutBuilder.Build(source, parent ?? original.Parent, source.Space == null ? this : _outer, active);
    }

    private static T? Find<T>(List<T> items, string name, Func<T, string> nameOf, string kind) where T : class
    {
        var found = items.Find(item => nameOf(item) == name);
        // A name has priority over an index: "2" is the third item unless one is called "2".
        if (found == null && int.TryParse(name, CultureInfo.InvariantCulture, out var number) && number >= 0 && number < items.Count)
            found = items[number];
        if (found == null)
            Log.WarnOnce($"The layout has no {kind} '{name}'.");
        return found;
    }
}
