using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using VyrSDK;

namespace Ternalis;

/// <summary>At home.</summary>
public sealed class GamePrepareState : GameStateBase
{
    /// <summary>Seconds in which the home screen has all to itself.</summary>
    private const float ReadDelay = 0.5f;

    /// <summary>What most windows show.</summary>
    private static readonly string[] Atlases = ["common", "prop"];

    protected override void OnInit(IFsm<GameProcedureBase> fsm)
    {
        base.OnInit(fsm);
        SubscribeEvent((int)GameFSMEvent.GoGameStar, (machine, _, load) =>
        {
            machine.Owner.gameLoad = (GameLoadData?)load;
            ChangeState<GameLoadAndStar>(machine);
        });
    }

    protected override void OnEnter(IFsm<GameProcedureBase> fsm)
    {
        CLog.Log(" 游戏主界面准备状态");
        base.OnEnter(fsm);
        VyrSDKManager.Instance.IsIgnoreBackKey = false;
        // The player has started the next level before the way home was finished.
        if (fsm.Owner.gameLoad is not null)
            ChangeState<GameLoadAndStar>(fsm);
        else
            Routine.Run(stop => ReadAhead(fsm, stop));
    }

    /// <summary>While the player looks around at home, the windows' pictures are read and the objects that will fall next.</summary>
    private async Task ReadAhead(IFsm<GameProcedureBase> fsm, CancellationToken stop)
    {
        await Wait.Seconds(ReadDelay, TimeKind.Real, stop);
        Assets.Trim();
        foreach (var atlas in Atlases)
            ResLoadHelper.LoadAsset($"{AppSetting.UIAtlasDir}{atlas}.spriteatlas", null);
        if (fsm.CurrentState == this)
            ResourceManager.Instance.PrloadLevelItemModel();
    }
}
