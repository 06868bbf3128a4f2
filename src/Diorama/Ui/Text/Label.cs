#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

public class Label : UiNode
{
    public Label(string name = "", Node? parent = null) : base(name, parent) { }
    public string Text { get; set; } = default!;
    public float FontSize { get; set; } = default!;
    public TextAlign Align { get; set; } = default!;
    public bool Wrap { get; set; } = default!;
    public bool Shrink { get; set; } = default!;
    public Rgba ColorBelow { get; set; } = default!;
    public Rgba OutlineColor { get; set; } = default!;
    public float OutlineWidth { get; set; } = default!;
    public Rgba ShadowColor { get; set; } = default!;
    public Vector2 ShadowOffset { get; set; } = default!;
    public Vector2 TextSize { get; } = default!;
}
