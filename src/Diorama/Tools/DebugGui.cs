#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Ui;

namespace Diorama.Tools;

public static class DebugGui
{
    public static event Action? Draw;
    public static bool Begin(string title, ref Area place) => throw new NotImplementedException();
    public static void End() { }
    public static void Same() { }
    public static void Space(float height = 0) { }
    public static void Text(string text, Rgba? color = null) { }
    public static bool Button(string text) => throw new NotImplementedException();
    public static bool HeldButton(string text) => throw new NotImplementedException();
    public static bool Check(string text, ref bool on) => throw new NotImplementedException();
    public static bool Slide(string text, ref float value, float min, float max) => throw new NotImplementedException();
    public static bool Edit(string text, ref string value) => throw new NotImplementedException();
    public static int Tabs(int selected, params string[] names) => throw new NotImplementedException();
    public static void BeginScroll(string id, float height) { }
    public static void EndScroll() { }
    public static float Scale { get; set; } = default!;
}
