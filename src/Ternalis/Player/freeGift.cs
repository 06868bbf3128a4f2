namespace Ternalis;

/// <summary>A shop item that becomes available again after some minutes.</summary>
public sealed class freeGift
{
    public int Id;
    public int Time;
}
