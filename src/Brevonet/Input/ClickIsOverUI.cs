using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Tells whether a pointer is over the interface or the board. Positions are pixels of the view.</summary>
public sealed class ClickIsOverUI
{
    private ClickIsOverUI() { }

    public static ClickIsOverUI Instance { get; } = new();

    public bool IsPointerOverUIObject(Vector2 screen) => UiRoot.At(screen) is not null;

    /// <param name="canvas">Only elements inside it count.</param>
    public bool IsPointerOverUIObject(UiNode canvas, Vector2 screen) => UiRoot.AllAt(screen).Any(element => IsIn(element, canvas));

    private static bool IsIn(Node? node, Node branch) => node is not null && (node == branch || IsIn(node.Parent, branch));
}
