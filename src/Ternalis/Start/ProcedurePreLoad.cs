using Brevonet;
using Brevonet.Console;

namespace Ternalis;

/// <summary>Reads what home shows. The objects of the next level follow when home is there.</summary>
public sealed class ProcedurePreLoad : ProcedureBase
{
    protected override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        ResourceManager.Instance.PreloadSprite(() =>
        {
            NLogger.Log("预加载图集完成");
            NLogger.Log("预加载完成");
            ChangeState<ProcedureStarGame>(fsm);
        });
    }
}
