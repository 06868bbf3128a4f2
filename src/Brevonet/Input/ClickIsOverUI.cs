using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Whether a pointer belongs to the interface and not to the board. Places are pixels of the view.</summary>
public sealed class ClickIsOverUI
{
    private ClickIsOverUI() { }

    public static ClickIsOverUI Instance { get; } = new();

    public bool IsPointerOverUIObject(Vector2 screen) => UiRoot.At(screen) is not null;

    /// <param name="canvas">Only elements in it count.</param>
    public bool IsPointerOverUIObject(UiNode canvas, Vector2 screen) => UiRoot.AllAt(screen).Any(element => IsIn(element, canvas));

    private static bool IsIn(Node? node, Node branch) => node is not null && (node == branch || IsIn(node.Parent, branch));
}
