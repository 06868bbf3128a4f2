using Brevonet;

namespace Ternalis;

public static class BoxMessages
{
    /// <summary>A reward has been taken: home shows what else has come in.</summary>
    public static readonly Message CheckProgress = new(GameEvent.CHECK_GAME_PROGRESS);
}
