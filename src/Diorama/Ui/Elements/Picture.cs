#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Content;
using Diorama.Scenes;

namespace Diorama.Ui;

public class Picture : UiNode
{
    public Picture(string name = "", Node? parent = null) : base(name, parent) { }
    public Sprite? Sprite { get; set; } = default!;
    public string Panel { get; set; } = default!;
    public FillKind FillKind { get; set; } = default!;
    public float Fill { get; set; } = default!;
    public float FillStart { get; set; } = default!;
    public bool KeepShape { get; set; } = default!;
    public UiNode? Hole { get; set; } = default!;
    public void UseSpriteSize() { }
}
