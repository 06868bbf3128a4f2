/*
 * Pairs a button's label with its callback; the two subclasses give each panel's list an element
 * type of its own.
 */
namespace CommonGameModule.Debugger;

#pragma warning disable IDE1006 // The names are fixed.
public abstract class TestFunction
{
    public string functionName { get; set; } = "";
    public Action<string>? functionCallBack { get; set; } // receives the text typed by the tester
}
#pragma warning restore IDE1006

public sealed class DebugCostomControlData : TestFunction;

public sealed class ReportExtensionGameCustomData : TestFunction;
