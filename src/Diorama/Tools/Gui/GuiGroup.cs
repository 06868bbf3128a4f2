/*
 * Separates Row and Box, which GuiLayout ends in ImGui, from Window and Scroll.
 */
namespace Diorama.Tools.Gui;

internal enum GuiGroup { Window, Scroll, Row, Box }
