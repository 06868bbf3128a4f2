/*
 * Gives the login states their shared tools: the owner, a timer, a token that ends their
 * listening, and the ways to change state or fail. OnEnter restarts the timer and renews the
 * token, and OnLeave cancels it, so a derived state calls the base method before its own code.
 */
using Brevonet;

namespace CommonGameModule.Login;

public abstract class LoginStateBase : FsmState<LoginProcedureBase>
{
    protected const int LoginTimeOut = 10;

    protected float timer; // seconds of game time in this state

    private CancellationTokenSource _stay = new();

    protected IFsm<LoginProcedureBase> m_ProcedureOwner { get; private set; } = null!;

    protected LoginProcedureBase Owner => m_ProcedureOwner.Owner;

    protected CancellationToken Stay => _stay.Token; // cancelled when the state is left

    private string Name => GetType().FullName!;

    protected override void OnInit(IFsm<LoginProcedureBase> fsm)
    {
        base.OnInit(fsm);
        // Owner and Change depend on this, so neither works before OnInit.
        m_ProcedureOwner = fsm;
    }

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        Report.ReportLoginEnterFsm(Name);
        timer = 0;
        // A cancelled source can't be used again, so each visit gets its own.
        _stay = new CancellationTokenSource();
        CLog.LogProcedure($"Enter '{Name}' procedure.");
    }

    protected override void OnLeave(IFsm<LoginProcedureBase> fsm, bool isShutdown)
    {
        base.OnLeave(fsm, isShutdown);
        _stay.Cancel();
        Report.ReportLoginLeaveFsm(Name);
        CLog.LogProcedure($"Leave '{Name}' procedure.");
    }

    protected void On<TState>(int loginEvent) where TState : LoginStateBase => SubscribeEvent(loginEvent, (_, _, _) => Change<TState>());

    protected static void Tell(User_LoginProgress progress) => LoginEvent.Progress.Send([progress]);

    /// <summary>
    /// Adds the time as well as comparing it, so call it only once per update. With the limit of
    /// 10, the update that brings timer to 10 already returns true.
    /// </summary>
    protected bool IsOver(float elapsed, float limit = LoginTimeOut)
    {
        timer += elapsed;
        return timer >= limit;
    }

    protected void Change<TState>() where TState : LoginStateBase => ChangeState<TState>(m_ProcedureOwner);

    /// <summary>
    /// A failed login returns to IdelState. A failed change of accounts goes to LoginSuccess, where
    /// HasSucceeded = false keeps LoginComplete from being called. LastFailure keeps the exact
    /// code, even where LoginFail gets the general one.
    /// </summary>
    protected void Fail(LoginFailCode code)
    {
        Tell(User_LoginProgress.E_LoginSDK_Failed);
        var isLogin = Owner.SdkLoginType == SdkLoginType.Login;
        CLog.Log(LogTAG.Login, isLogin ? $"Login:登陆流程失败：{code}" : $"Login:切换登陆流程失败：{code}");
        Owner.LastFailure = code;
        timer = 0;
        if (isLogin)
        {
            Change<IdelState>();
        }
        else
        {
            // The former account stays logged in.
            Owner.HasSucceeded = false;
            Change<LoginSuccess>();
            code = LoginFailCode.SDKCutoverLogin;
        }
        Owner.LoginFail(code);
    }
}
