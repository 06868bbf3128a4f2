namespace Diorama.Scenes;

// A property that depends on the page of a state: of the nearest button's state, or of the layout's. Pages with the same value share a setter.
internal sealed record PageRule(string State, bool OfButton, Action<object>[] ByPage)
{
    public bool Differs(int page, int other) => ByPage[page] != ByPage[other];

    public void Apply(object target, int page) => ByPage[page](target);
}
