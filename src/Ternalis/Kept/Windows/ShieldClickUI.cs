using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>Catches all taps below the guild's windows.</summary>
public sealed class ShieldClickUI : BaseUI;
