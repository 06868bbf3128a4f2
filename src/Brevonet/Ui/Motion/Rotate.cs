namespace Brevonet;

/// <summary>As <see cref="ModelRotate"/>, at a speed of its own.</summary>
public sealed class Rotate : ModelRotate
{
    public Rotate() => speed = 100;
}
