using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

// A tab with the class name of its page.
public sealed record WindowCtrs(string name, Toggle toggle, UiNode? doScaleImg, UiNode? redDot);
