namespace Brevonet;

/// <summary>A note for readers: controllers run in the order in which the game registers them.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ControlOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
