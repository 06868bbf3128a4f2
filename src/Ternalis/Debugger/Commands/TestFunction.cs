namespace CommonGameModule.Debugger;

#pragma warning disable IDE1006 // The names are fixed.
/// <summary>A button for testers.</summary>
public abstract class TestFunction
{
    public string functionName { get; set; } = "";

    /// <summary>Receives the text typed by the tester.</summary>
    public Action<string>? functionCallBack { get; set; }
}
#pragma warning restore IDE1006

/// <summary>A button of <see cref="DebugCostomControl"/>.</summary>
public sealed class DebugCostomControlData : TestFunction;

/// <summary>A button of <see cref="ReportExtensionGameCustom"/>.</summary>
public sealed class ReportExtensionGameCustomData : TestFunction;
