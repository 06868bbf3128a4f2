/*
 * Holds the sizes and colours of the debug windows. GuiLibrary calls Apply once to set ImGui's own
 * style, while the constants serve code that measures or draws by itself, such as GuiLayout.
 */
using System.Numerics;
using ImGuiNET;

namespace Diorama.Tools.Gui;

/// <summary>Dark and plain, so that debug windows are not mistaken for part of the game.</summary>
internal static class GuiLook
{
    public const float TextSize = 20;
    public const float Padding = 6;
    public const uint Plain = 0xFFDCDCDC, Bold = 0xFFFFFFFF; // 0xAABBGGRR, as in ImGui
    public const uint Button = 0xFF584C42, LitButton = 0xFF6E6053, HeldButton = 0xFF8F7358, Chosen = 0xFFA87E45;
    /// <summary>
    /// Box is white with an alpha of 0x18 out of 0xFF, about 9 percent, so it only lightens the
    /// window behind it.
    /// </summary>
    public const uint Box = 0x18FFFFFF, Tick = 0xFF8CE06E;

    public static void Apply(ImGuiStylePtr style)
    {
        style.WindowRounding = 6;
        style.FrameRounding = style.ChildRounding = 4;
        style.WindowPadding = new Vector2(Padding);
        // GuiLayout.Leave relies on the vertical 4.
        style.ItemSpacing = new Vector2(4, 4);
        style.ScrollbarSize = 14;
        style.WindowBorderSize = 0;
        style.WindowMinSize = new Vector2(20);
        style.Colors[(int)ImGuiCol.WindowBg] = new Vector4(0.09f, 0.10f, 0.13f, 0.93f);
        style.Colors[(int)ImGuiCol.FrameBg] = new Vector4(0.22f, 0.25f, 0.29f, 1);
    }
}
