using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Tools;
using Ternalis;
using Ternalis.Desktop.Tests;
using Ternalis.UI.MineGameMain;

/// <summary>
/// .NET runs this in the process of the real program, before its Main, when <see cref="ProgramTests"/> requests it. The class name is prescribed by
/// .NET.
/// </summary>
internal static class StartupHook
{
    public static void Initialize() => Pilot.Board(() => Routine.Run(Visit));

    // Waits for the first level of a new player, saves a picture and quits.
    private static async Task Visit(CancellationToken stop)
    {
        await Wait.Until(() => MineGameMain.EnterGame && GameFrameEntry.GetModule<UIModule>() is { } windows && windows.GetUI<GamePlayUI>()?.Await().IsCompleted == true && windows.GetUI<LodingUI>() == null, stop);
        await Wait.Seconds(1, stop: stop);
        Pilot.Shot(Environment.GetEnvironmentVariable(ProgramTests.Picture)!);
        App.Quit();
    }
}
