using System.Numerics;

namespace Diorama.Ui;

public static class UiRoot
{
    // If not, the layers below System ignore pointers, but still block them.
    public static bool TakesInput { get => Tree.TakesInput; set => Tree.TakesInput = value; }

    public static float Brightness { get => Tree.Brightness; set => Tree.Brightness = value; } // of Look.Bright; 1 is normal

    private static UiTree Tree => Session.Current.Ui;

    public static UiNode Of(UiLayer layer) => Tree.Layers[(int)layer];

    public static UiNode? At(Vector2 screen) => Tree.At(screen); // the topmost node that would receive a pointer there

    public static IReadOnlyList<UiNode> AllAt(Vector2 screen) // topmost first
    {
        var all = new List<UiNode>();
        Tree.At(screen, all);
        return all;
    }

    public static Vector2 ToScreen(Vector3 uiWorld) =>
        (new Vector2(uiWorld.X, uiWorld.Y) * LayerRoot.UnitsPerWorld + View.UiSize / 2) * View.PixelsPerUnit;

    public static Vector3 ToWorld(Vector2 screen) => new(Session.Current.Window.Frame.ToUi(screen) / LayerRoot.UnitsPerWorld, 0);
}
