#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Tools;

public static class Pilot
{
    public static Task Tap(UiNode node) => throw new NotImplementedException();
    public static Task Tap(Vector2 screen) => throw new NotImplementedException();
    public static void Press(Vector2 screen) { }
    public static void MoveTo(Vector2 screen) { }
    public static void Release() { }
    public static void Type(string text) { }
    public static void Hit(Key key) { }
    public static void Focus(bool on) { }
    public static void Resize(int width, int height) { }
    public static string? WhyNotTappable(UiNode node) => throw new NotImplementedException();
    public static string Dump(Node? from = null) => throw new NotImplementedException();
    public static IReadOnlyList<string> Texts() => throw new NotImplementedException();
    public static bool Shot(string pngFile) => throw new NotImplementedException();
}
