#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Ui;

public class Toggle : Button
{
    public Toggle(string name = "", Node? parent = null) : base(name, parent) { }
    public bool On { get; set; } = default!;
    public string Group { get; set; } = default!;
    public event Action<Toggle, bool>? Changed;
}
