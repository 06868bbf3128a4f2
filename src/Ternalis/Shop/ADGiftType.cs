namespace Ternalis;

/// <summary>Which offers without ads the game makes: for a day, for good, or both.</summary>
public enum ADGiftType
{
    Short,
    Long,
    Both,
}
