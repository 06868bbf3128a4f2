using Brevonet;
using Brevonet.Console;

namespace Ternalis;

/// <summary>Begins to read what many windows show. Nobody waits for it: it arrives while the first screen opens.</summary>
public sealed class ProcedurePreLoad : ProcedureBase
{
    private static readonly string[] Atlases = ["main"];

    protected override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        foreach (var atlas in Atlases)
            ResLoadHelper.LoadAsset($"{AppSetting.UIAtlasDir}{atlas}.spriteatlas", null);
        NLogger.Log("预加载完成");
        ChangeState<ProcedureStarGame>(fsm);
    }
}
