using CommonGameModule.Debugger;
using Diorama;
using Diorama.Tools;
using VyrSDK;

namespace Ternalis.Tests.Debugger;

/// <summary>Starts the game with its console and uses it like a tester.</summary>
internal static class TestConsole
{
    public static DebuggerSystem Now => DebuggerSystem.I!;

    public static void Allow() => AndroidClass.Answer("isDebugVersion", () => true);

    public static Game AtHome(int level = 12)
    {
        var game = Game.AtHome(level, Allow);
        Now.ShowFullWindow = true;
        App.Step();
        return game;
    }

    public static void Select(string path)
    {
        Assert.True(Now.SelectDebuggerWindow(path), path);
        // Sizes measured in one frame are used in the next.
        App.Advance(0.05);
    }

    public static void Tap(string text)
    {
        Pilot.Tap(DebugGui.Find(text) ?? throw new InvalidOperationException($"'{text}' is not to be seen:\n{string.Join('\n', DebugGui.Texts())}"));
        App.Advance(0.1);
    }
}
