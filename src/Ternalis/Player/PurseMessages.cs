using Brevonet;

namespace Ternalis;

public static class PurseMessages
{
    public static readonly Message CoinsChanged = new(GameEvent.COIN_CHANGED);
    public static readonly Message LivesAdded = new(GameEvent.HP_ADD); // given, bought or regained over time
    public static readonly Message LivesChanged = new(GameEvent.HP_REDUCE); // a life has been used, or lives are unlimited for some time
}
