using System.Numerics;
using Diorama.Ui;

namespace Brevonet;

public static class ClickIsOverUI
{
    /// <summary>Whether a pointer there belongs to the interface and not to the board.</summary>
    /// <param name="screen">Pixels of the view.</param>
    public static bool IsPointerOverUIObject(Vector2 screen) => UiRoot.At(screen) is not null;
}
