namespace Diorama.Scenes;

/// <summary>The states and transitions declared in a namespace of a layout file.</summary>
internal sealed class LayoutSpace(LayoutSpace? outer)
{
    public List<StatePlan> States { get; } = [];
    public List<TransitionPlan> Transitions { get; } = [];
    public HashSet<string> Names { get; } = [];

    public StatePlan? FindState(string name) => States.Find(state => state.Name == name) ?? outer?.FindState(name);
}
