using Brevonet;
using Brevonet.Console;

namespace Ternalis;

/// <summary>Begins to read what the first screen shows: home, or the board for a new player. Nobody waits for it: it arrives while the screen opens.</summary>
public sealed class ProcedurePreLoad : ProcedureBase
{
    private static readonly string[] AtHome = ["main"];
    private static readonly string[] AtBoard = ["common", "prop"];

    protected override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        foreach (var atlas in Models.Get<GameModel>().CurLevel == 1 ? AtBoard : AtHome)
            ResLoadHelper.LoadAsset($"{AppSetting.UIAtlasDir}{atlas}.spriteatlas", null);
        NLogger.Log("预加载完成");
        ChangeState<ProcedureStarGame>(fsm);
    }
}
