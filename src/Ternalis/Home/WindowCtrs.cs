/*
 * Ties a name and its toggle to two nodes that may be null.
 */
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed record WindowCtrs(string name, Toggle toggle, UiNode? doScaleImg, UiNode? redDot);
