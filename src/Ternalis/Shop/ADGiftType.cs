namespace Ternalis;

/// <summary>Which ad removals the game offers: for a day, forever, or both.</summary>
public enum ADGiftType
{
    Short,
    Long,
    Both,
}
