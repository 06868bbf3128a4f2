#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Ui;

public sealed class StateSet
{
    public string Name { get; } = default!;
    public IReadOnlyList<string> Pages { get; } = default!;
    public int Index { get; set; } = default!;
    public string Page { get; set; } = default!;
    public event Action<StateSet>? Changed;
}
