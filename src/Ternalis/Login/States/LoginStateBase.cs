using Brevonet;

namespace CommonGameModule.Login;

/// <summary>A step of the login. Steps time out after ten seconds of game time by default.</summary>
public abstract class LoginStateBase : FsmState<LoginProcedureBase>
{
    protected const int LoginTimeOut = 10;

    /// <summary>Seconds of game time in this state.</summary>
    protected float timer;

    private CancellationTokenSource _stay = new();

    protected IFsm<LoginProcedureBase> m_ProcedureOwner { get; private set; } = null!;

    protected LoginProcedureBase Owner => m_ProcedureOwner.Owner;

    /// <summary>Cancelled when the state is left.</summary>
    protected CancellationToken Stay => _stay.Token;

    private string Name => GetType().FullName!;

    protected override void OnInit(IFsm<LoginProcedureBase> fsm)
    {
        base.OnInit(fsm);
        m_ProcedureOwner = fsm;
    }

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        Report.ReportLoginEnterFsm(Name);
        timer = 0;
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

    /// <summary>Changes to the given state when the event occurs.</summary>
    protected void On<TState>(int loginEvent) where TState : LoginStateBase => SubscribeEvent(loginEvent, (_, _, _) => Change<TState>());

    protected static void Tell(User_LoginProgress progress) => LoginEvent.Progress.Send([progress]);

    /// <returns>True once, when the time is up.</returns>
    protected bool IsOver(float elapsed, float limit = LoginTimeOut)
    {
        timer += elapsed;
        return timer >= limit;
    }

    protected void Change<TState>() where TState : LoginStateBase => ChangeState<TState>(m_ProcedureOwner);

    /// <summary>Ends the attempt. After a failed change of accounts, the former account stays logged in.</summary>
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
            Owner.HasSucceeded = false;
            Change<LoginSuccess>();
            code = LoginFailCode.SDKCutoverLogin;
        }
        Owner.LoginFail(code);
    }
}
