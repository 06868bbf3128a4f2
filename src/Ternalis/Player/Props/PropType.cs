namespace Ternalis;

// Props and currencies, with their ids in PropsConfig.
public enum PropType
{
    None = 0,
    Coin = 2001,
    HP = 2002,
    MAGNET = 3001,
    CLOCK = 3002,
    ICE = 3003,
    NOTICE = 3004, // the hint
    BACK = 3005, // undo
    Fan = 3006,
    Thunder = 3007,
}
