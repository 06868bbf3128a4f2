using Brevonet;

namespace Ternalis;

/// <summary>Anything that leads through a game.</summary>
public interface IGameProcedure;

/// <summary>A way from home through a game and back.</summary>
public abstract class GameProcedureBase : IGameProcedure
{
    protected IFsm<GameProcedureBase> m_Fsm { get; private set; } = null!;

    /// <summary>What the last start asked for; null once it is under way.</summary>
    public GameLoadData? gameLoad { get; set; }

    public virtual void Init()
    {
        m_Fsm = GameFrameEntry.GetModule<FsmManager>().CreateFsm(this, new GamePrepareState(), new GameLoadAndStar(), new GamePlayState(), new GameExitState());
        m_Fsm.Start<GamePrepareState>();
    }
}
