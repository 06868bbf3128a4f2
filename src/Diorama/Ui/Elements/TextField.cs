#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Ui;

public class TextField : Picture
{
    public TextField(string name = "", Node? parent = null) : base(name, parent) { }
    public string Text { get; set; } = default!;
    public string Hint { get; set; } = default!;
    public int MaxLength { get; set; } = default!;
    public bool HasFocus { get; set; } = default!;
    public event Action<string>? Changed;
    public event Action? FocusGained, FocusLost, Submitted;
}
