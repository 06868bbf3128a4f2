namespace Diorama.Scenes;

/// <summary>A property that depends on the page of a state.</summary>
/// <param name="OfButton">The state belongs to the nearest button, not to the layout.</param>
/// <param name="ByPage">Setters by page. Pages with the same value share one.</param>
internal sealed record PageRule(string State, bool OfButton, Action<object>[] ByPage)
{
    public bool Differs(int page, int other) => ByPage[page] != ByPage[other];

    public void Apply(object target, int page) => ByPage[page](target);
}
