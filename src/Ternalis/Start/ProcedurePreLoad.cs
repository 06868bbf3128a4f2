using Brevonet;
using Brevonet.Console;

namespace Ternalis;

// Loads everything that the home screen shows. Toys of the next level are loaded afterwards.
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
