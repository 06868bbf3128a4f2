using Brevonet;
using Diorama.Tools;
using Ternalis;

namespace CommonGameModule.Debugger;

/// <summary>Brings about what else comes only now and then.</summary>
public sealed class MomentTestWindow : ScrollableDebuggerWindowBase
{
    private static readonly (string Name, Action Raise)[] InLevel =
    [
        ("The level is won", static () => GameControl.I.OnGameSuccess()),
        ("The time is up", static () => GameControl.I.OnGameTimeout()),
        ("The row is full", static () => GameControl.I.SlotReadyToFail()),
        ("The player gives up", static () => GameControl.I.OnGameFail()),
        ("The player goes home", static () => GameControl.I.GoBackHomeUI(true)),
    ];

    private static readonly PopMomentType[] Offers = Enum.GetValues<PopMomentType>();

    private string _message = GameEvent.CHECK_GAME_PROGRESS;

    protected override void DrawScrollableContent()
    {
        if (!MineGameMain.EnterGame)
            return;
        if (GameControl.I.SceneState == SceneState.Game)
        {
            BeginSection("Level");
            foreach (var (name, raise) in InLevel)
                if (DebugGui.Button(name))
                    Close(raise);
            EndSection();
        }

        BeginSection("Moments for offers");
        foreach (var moment in Offers)
            if (DebugGui.Button($"{moment}"))
                Close(() => Models.Get<PopGiftModel>().CallEvent(moment, PropType.MAGNET));
        EndSection();

        BeginSection("Any message without arguments");
        DebugGui.Edit("message", ref _message);
        if (DebugGui.Button("Send"))
            Close(() => new Message(_message).Send());
        EndSection();
    }

    /// <summary>The tester wants to see what comes of it.</summary>
    private static void Close(Action raise)
    {
        DebuggerSystem.I?.ShowFullWindow = false;
        raise();
    }
}
