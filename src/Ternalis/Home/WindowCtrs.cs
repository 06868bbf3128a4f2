using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>A tab with the class name of its page.</summary>
public sealed record WindowCtrs(string name, Toggle toggle, UiNode? doScaleImg, UiNode? redDot);
