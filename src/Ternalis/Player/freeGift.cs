namespace Ternalis;

// A shop item that becomes available again after some time.
public sealed class freeGift
{
    public int Id;
    public int Time;
}
