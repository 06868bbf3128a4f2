namespace GFCode;

/// <summary>What a red dot tells of.</summary>
public enum RedDotType
{
    None,
    Text_test1,
    Text_test2,
}
