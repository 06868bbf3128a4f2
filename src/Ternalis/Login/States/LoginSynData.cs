/*
 * Has GameDataVersionMgr get the account's progress after a login, and enters LoginSuccess when
 * ProgressTaken arrives. Progress that is too new, or 30 seconds without a result, ends in Fail.
 */
using Brevonet;

namespace CommonGameModule.Login;

public sealed class LoginSynData : LoginStateBase
{
    private const int SynTimeOut = 30;

    private static GameDataVersionMgr Progress => GameDataVersionMgr.Instance;

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        FrameMessages.ProgressTaken.ListenUntil(Stay, OnLoginSynDataOver);
        Progress.UserLogin(Owner.Uid, Owner.IsNewDevice, Owner.useInfo.IsNewPlayer, Owner.IsSameAccount);
    }

    /// <summary>
    /// IsOver isn't called while Progress is waiting, so a long level doesn't use up the 30
    /// seconds.
    /// </summary>
    protected override void OnUpdate(IFsm<LoginProcedureBase> fsm, float elapsed, float realElapsed)
    {
        // All data has arrived. It is applied when the player has finished his level.
        if (Progress.IsTooNew)
            Fail(LoginFailCode.NewerVersion);
        else if (Progress.IsWaiting)
            Progress.Update();
        else if (IsOver(elapsed, SynTimeOut))
            Fail(LoginFailCode.SynData);
    }

    private void OnLoginSynDataOver()
    {
        Report.ReportLoginSynDataFsmSuccess();
        Owner.HasSucceeded = true;
        Change<LoginSuccess>();
    }
}
