/*
 * Tells whether a point of the screen lies on an interface element, either any element or one
 * within a given canvas.
 */
using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

public sealed class ClickIsOverUI
{
    private ClickIsOverUI() { }

    public static ClickIsOverUI Instance { get; } = new();

    public bool IsPointerOverUIObject(Vector2 screen) => UiRoot.At(screen) is not null;

    public bool IsPointerOverUIObject(UiNode canvas, Vector2 screen) => UiRoot.AllAt(screen).Any(element => IsIn(element, canvas));

    /// <summary>
    /// Climbs the parents; the canvas itself counts, and past the root the answer is false.
    /// </summary>
    private static bool IsIn(Node? node, Node branch) => node is not null && (node == branch || IsIn(node.Parent, branch));
}
