namespace Brevonet;

/// <summary>The mask behind the pop-ups of <see cref="ViewQueneManager"/>. Blocks all taps.</summary>
public sealed class ViewQueueManageMaskUI : BaseUI;
