namespace Brevonet;

/// <summary>A phase of the game, such as preloading, playing or leaving. Only one is active at a time.</summary>
public abstract class ProcedureBase : FsmState<IProcedureManager>
{
    protected internal override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        CLog.LogProcedure($"Enter '{GetType().FullName}' procedure.");
    }

    protected internal override void OnLeave(IFsm<IProcedureManager> fsm, bool isShutdown)
    {
        base.OnLeave(fsm, isShutdown);
        CLog.LogProcedure($"Leave '{GetType().FullName}' procedure.");
    }
}
