namespace Ternalis;

public sealed class EveryDayGift
{
    public int Id;
    public int Time; // the day it was last taken, counted from year 1; 0: never
}
