namespace Ternalis;

/// <summary>A row of the shop that can be had again after some minutes.</summary>
public sealed class freeGift
{
    public int Id;
    public int Time;
}
