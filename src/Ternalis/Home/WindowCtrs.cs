using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>A tab of the bar: the class of its page, and its parts.</summary>
public sealed record WindowCtrs(string name, Toggle toggle, UiNode? doScaleImg, UiNode? redDot);
