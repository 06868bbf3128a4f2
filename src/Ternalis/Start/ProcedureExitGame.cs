/*
 * Saves everything before sending Left, because MineGameMain answers that message by tearing the
 * game down.
 */
using Brevonet;

namespace Ternalis;

public sealed class ProcedureExitGame : ProcedureBase
{
    protected override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        AutoSave.SaveAll();
        FrameMessages.Left.Send();
    }
}
