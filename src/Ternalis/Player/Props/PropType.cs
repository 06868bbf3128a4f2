namespace Ternalis;

/// <summary>Props and currencies, with their ids in <see cref="PropsConfig"/>.</summary>
public enum PropType
{
    None = 0,
    Coin = 2001,
    HP = 2002,
    MAGNET = 3001,
    CLOCK = 3002,
    ICE = 3003,

    /// <summary>The hint.</summary>
    NOTICE = 3004,

    /// <summary>Undo.</summary>
    BACK = 3005,

    Fan = 3006,
    Thunder = 3007,
}
