using Brevonet;
using Brevonet.Console;

namespace Ternalis;

/// <summary>Reads ahead what the first screens show.</summary>
public sealed class ProcedurePreLoad : ProcedureBase
{
    protected override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        NLogger.Log("预加载完成");
        ChangeState<ProcedureStarGame>(fsm);
    }
}
