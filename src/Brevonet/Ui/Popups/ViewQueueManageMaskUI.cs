namespace Brevonet;

/// <summary>Lies behind the pop-ups of <see cref="ViewQueneManager"/> and takes all taps.</summary>
public sealed class ViewQueueManageMaskUI : BaseUI;
