#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama.Ui;

public static class UiRoot
{
    public static UiNode Of(UiLayer layer) => throw new NotImplementedException();
    public static UiNode? At(Vector2 screen) => throw new NotImplementedException();
    public static bool TakesInput { get; set; } = default!;
    public static Vector2 ToScreen(Vector3 uiWorld) => throw new NotImplementedException();
    public static Vector3 ToWorld(Vector2 screen) => throw new NotImplementedException();
}
