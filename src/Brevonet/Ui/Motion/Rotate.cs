namespace Brevonet;

/// <summary>Like <see cref="ModelRotate"/>, with a different default speed.</summary>
public sealed class Rotate : ModelRotate
{
    public Rotate() => speed = 100;
}
