/*
 * Wraps game events in shared Message objects, so that senders and listeners use the same ones.
 * ActivityModel sends a box's own message first and CheckProgress after it.
 */
using Brevonet;

namespace Ternalis;

public static class BoxMessages
{
    public static readonly Message CheckProgress = new(GameEvent.CHECK_GAME_PROGRESS); // a reward has been taken, so home shows further progress
    public static readonly Message LevelBoxEmptied = new(GameEvent.REFRESH_LEVEL_BOX);
    public static readonly Message StarBoxEmptied = new(GameEvent.REFRESH_STAR_BOX);
    public static readonly Message CoinHuntChanged = new(GameEvent.REFRESH_COIN_COLLECT);
    public static readonly Message ModelCollectChanged = new(GameEvent.REFRESH_MODEL_COLLECT);
}
