namespace CommonGameModule.Debugger;

internal sealed class RingSamples : WindowSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("SpecialLevelUI", static () => TestCommands.OpenRingLevel(1)),
        new("SpecialFailUI"),
        new("RingStarUI"),
    ];
}
