/*
 * A ModelRotate that starts with twice the default speed, 100 degrees per second.
 */
namespace Brevonet;

public sealed class Rotate : ModelRotate
{
    public Rotate() => speed = 100;
}
