using Brevonet;

namespace Ternalis;

public interface IGameProcedure;

// A state machine that leads from home through a game and back.
public abstract class GameProcedureBase : IGameProcedure
{
    protected IFsm<GameProcedureBase> m_Fsm { get; private set; } = null!;

    public GameLoadData? gameLoad { get; set; } // of the last requested start; null once it has begun

    public virtual void Init()
    {
        m_Fsm = GameFrameEntry.GetModule<FsmManager>().CreateFsm(this, new GamePrepareState(), new GameLoadAndStar(), new GamePlayState(), new GameExitState());
        m_Fsm.Start<GamePrepareState>();
    }
}
