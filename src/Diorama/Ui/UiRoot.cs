using System.Numerics;

namespace Diorama.Ui;

public static class UiRoot
{
    /// <summary>If false, the layers below <see cref="UiLayer.System"/> ignore pointers, but still block them.</summary>
    public static bool TakesInput { get => Tree.TakesInput; set => Tree.TakesInput = value; }

    /// <summary>The brightness of <see cref="Look.Bright"/>; 1 is normal.</summary>
    public static float Brightness { get => Tree.Brightness; set => Tree.Brightness = value; }

    private static UiTree Tree => Session.Current.Ui;

    public static UiNode Of(UiLayer layer) => Tree.Layers[(int)layer];

    /// <summary>The topmost node that would receive a pointer at this position.</summary>
    public static UiNode? At(Vector2 screen) => Tree.At(screen);

    /// <summary>All nodes that would receive a pointer at this position, topmost first.</summary>
    public static IReadOnlyList<UiNode> AllAt(Vector2 screen)
    {
        var all = new List<UiNode>();
        Tree.At(screen, all);
        return all;
    }

    public static Vector2 ToScreen(Vector3 uiWorld) =>
        (new Vector2(uiWorld.X, uiWorld.Y) * LayerRoot.UnitsPerWorld + View.UiSize / 2) * View.PixelsPerUnit;

    public static Vector3 ToWorld(Vector2 screen) =>
        new((screen / View.PixelsPerUnit - View.UiSize / 2) / LayerRoot.UnitsPerWorld, 0);
}
