/*
 * Translates the keys that ImGui's text fields need into ImGui's codes, and gives null for others.
 * The only letters are those of shortcuts such as copy and undo, since typed characters arrive
 * through GuiLibrary.TakeText.
 */
using Diorama.Inputs;
using ImGuiNET;

namespace Diorama.Tools.Gui;

internal static class GuiKeys
{
    public static ImGuiKey? Find(Key key) => key switch
    {
        Key.A => ImGuiKey.A,
        Key.C => ImGuiKey.C,
        Key.V => ImGuiKey.V,
        Key.X => ImGuiKey.X,
        Key.Z => ImGuiKey.Z,
        Key.Backspace => ImGuiKey.Backspace,
        Key.Delete => ImGuiKey.Delete,
        Key.End => ImGuiKey.End,
        Key.Enter => ImGuiKey.Enter,
        Key.Escape => ImGuiKey.Escape,
        Key.Home => ImGuiKey.Home,
        Key.Left => ImGuiKey.LeftArrow,
        Key.Right => ImGuiKey.RightArrow,
        Key.Control => ImGuiKey.LeftCtrl,
        Key.Shift => ImGuiKey.LeftShift,
        _ => null,
    };
}
