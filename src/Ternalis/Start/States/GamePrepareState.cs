using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using VyrSDK;

namespace Ternalis;

// The player is at home.
public sealed class GamePrepareState : GameStateBase
{
    // Seconds before background loading starts, so that it doesn't slow down the home screen.
    private const float ReadDelay = 0.5f;

    // Atlases used by most windows.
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
        // The player has already started the next level.
        if (fsm.Owner.gameLoad is not null)
            ChangeState<GameLoadAndStar>(fsm);
        else
            Routine.Run(stop => ReadAhead(fsm, stop));
    }

    // Loads the pictures of other windows and the toys of the next level in the background.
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
