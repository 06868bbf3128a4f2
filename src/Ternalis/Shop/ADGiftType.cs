namespace Ternalis;

public enum ADGiftType
{
    Short, // for a day
    Long, // forever
    Both,
}
