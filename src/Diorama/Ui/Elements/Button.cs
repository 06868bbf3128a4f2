#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Ui;

public class Button : Picture
{
    public Button(string name = "", Node? parent = null) : base(name, parent) { }
    public bool Interactable { get; set; } = default!;
    public string Text { get; set; } = default!;
    public static event Action<Button>? AnyClicked;
}
