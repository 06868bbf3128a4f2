#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

public class ScrollBox : UiNode
{
    public ScrollBox(string name = "", Node? parent = null) : base(name, parent) { }
    public UiNode Content { get; } = default!;
    public bool MovesX { get; set; } = default!;
    public bool MovesY { get; set; } = default!;
    public Vector2 Scrolled { get; set; } = default!;
    public bool IsDragged { get; } = default!;
    public event Action? Moved;
    public void Show(UiNode row) { }
    public void Stop() { }
}
