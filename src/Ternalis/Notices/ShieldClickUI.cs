using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>Lies below the guild's windows and takes all taps.</summary>
public sealed class ShieldClickUI : BaseUI;
