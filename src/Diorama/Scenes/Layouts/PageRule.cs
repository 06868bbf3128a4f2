namespace Diorama.Scenes;

/// <summary>One property that differs between the pages of a state.</summary>
/// <param name="OfButton">The state is that of the nearest button, not of the layout.</param>
/// <param name="ByPage">What sets it. Pages with the same value share one.</param>
internal sealed record PageRule(string State, bool OfButton, Action<object>[] ByPage)
{
    public bool Differs(int page, int other) => ByPage[page] != ByPage[other];

    public void Apply(object target, int page) => ByPage[page](target);
}
