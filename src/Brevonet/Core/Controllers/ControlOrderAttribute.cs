namespace Brevonet;

/// <summary>Documents the intended order. Controllers actually run in the order of registration.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ControlOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
