/*
 * A BoxRotate that grows to 1.2 before each shaking and shrinks afterwards.
 */
namespace Brevonet;

public sealed class RedDotRotate : BoxRotate
{
    public RedDotRotate() => GrowsTo = 1.2f;
}
