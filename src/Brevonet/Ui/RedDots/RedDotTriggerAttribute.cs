/*
 * Marks a trigger class with its game and dot type, which RedDotModule reads by reflection.
 */
namespace Brevonet;

[AttributeUsage(AttributeTargets.Class)]
public sealed class RedDotTriggerAttribute(string gameName, int redDotType) : Attribute
{
    public string GameName => gameName;
    public int RedDotType => redDotType;
}
