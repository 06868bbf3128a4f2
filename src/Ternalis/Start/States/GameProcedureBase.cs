using Brevonet;

namespace Ternalis;

public interface IGameProcedure;

/// <summary>A state machine that leads from home through a game and back.</summary>
public abstract class GameProcedureBase : IGameProcedure
{
    protected IFsm<GameProcedureBase> m_Fsm { get; private set; } = null!;

    /// <summary>Parameters of the last requested start; null once it has begun.</summary>
    public GameLoadData? gameLoad { get; set; }

    public virtual void Init()
    {
        m_Fsm = GameFrameEntry.GetModule<FsmManager>().CreateFsm(this, new GamePrepareState(), new GameLoadAndStar(), new GamePlayState(), new GameExitState());
        m_Fsm.Start<GamePrepareState>();
    }
}
