namespace Brevonet;

/// <summary>As <see cref="BoxRotate"/>, and the element grows before it rattles.</summary>
public sealed class RedDotRotate : BoxRotate
{
    public RedDotRotate() => GrowsTo = 1.2f;
}
