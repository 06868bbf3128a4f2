namespace Brevonet;

/// <summary>Marks the class that controls one type of red dot in one game.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RedDotTriggerAttribute(string gameName, int redDotType) : Attribute
{
    public string GameName => gameName;
    public int RedDotType => redDotType;
}
