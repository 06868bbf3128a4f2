using Brevonet;

namespace Ternalis;

/// <summary>The player has quit the game.</summary>
public sealed class ProcedureExitGame : ProcedureBase
{
    protected override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        AutoSave.SaveAll();
        FrameMessages.Left.Send();
    }
}
