/*
 * Waits at home until the GoGameStar event puts load data on the owner and changes to
 * GameLoadAndStar; data already there on entering leads on at once.
 */
using Brevonet;
using Diorama.Content;
using VyrSDK;

namespace Ternalis;

/// <summary>At home.</summary>
public sealed class GamePrepareState : GameStateBase
{
    protected override void OnInit(IFsm<GameProcedureBase> fsm)
    {
        base.OnInit(fsm);
        SubscribeEvent((int)GameFSMEvent.GoGameStar, (machine, _, load) =>
        {
            // Stored before the change, so that the next state is entered with it.
            machine.Owner.gameLoad = (GameLoadData?)load;
            ChangeState<GameLoadAndStar>(machine);
        });
    }

    protected override void OnEnter(IFsm<GameProcedureBase> fsm)
    {
        CLog.Log(" 游戏主界面准备状态");
        base.OnEnter(fsm);
        VyrSDKManager.Instance.IsIgnoreBackKey = false;
        Assets.Trim();
        // The player was quicker than the way home.
        if (fsm.Owner.gameLoad is not null)
            ChangeState<GameLoadAndStar>(fsm);
    }
}
