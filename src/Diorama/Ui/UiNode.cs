#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

public class UiNode : Node
{
    public UiNode(string name = "", Node? parent = null) { }
    public Sides Anchors { get; set; } = default!;
    public Sides Offsets { get; set; } = default!;
    public Vector2 Pivot { get; set; } = default!;
    public Vector2 Spot { get; set; } = default!;
    public Vector2 Size { get; set; } = default!;
    public Area Rect { get; } = default!;
    public void Stretch(Sides margins = default) { }
    public void Dock(Edge edge, float inset, float size) { }
    public Vector2 FromScreen(Vector2 screen) => throw new NotImplementedException();
    public Vector2 ToScreen(Vector2 local = default) => throw new NotImplementedException();
    public Arrange? Arrange { get; set; } = default!;
    public float Opacity { get; set; } = default!;
    public Look Look { get; set; } = default!;
    public bool Clip { get; set; } = default!;
    public UiSort? Sort { get; set; } = default!;
    public Rgba Color { get; set; } = default!;
    public bool Hit { get; set; } = default!;
    public bool Touchable { get; set; } = default!;
    public event Action? Clicked;
    public event Action<PointerEvent>? Pressed, Released, Entered, Exited, DragBegan, Dragged, DragEnded;
    public void SetClick(Action? only) { }
    public void Click() { }
}
