namespace Brevonet;

/// <summary>Like <see cref="BoxRotate"/>, but the element grows before it shakes.</summary>
public sealed class RedDotRotate : BoxRotate
{
    public RedDotRotate() => GrowsTo = 1.2f;
}
