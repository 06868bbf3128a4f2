/*
 * Lists the ring level's windows for the home screen; the first is opened by a test command.
 */
namespace CommonGameModule.Debugger;

internal sealed class RingSamples : SubjectSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("SpecialLevelUI", static () => TestCommands.OpenRingLevel(1)),
        new("SpecialFailUI"),
        new("RingStarUI"),
    ];
}
