using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Grows and shrinks an element repeatedly. Written in layouts as <c>&lt;cyclescale to="1.2" time="0.5"/&gt;</c> inside it.</summary>
public sealed class CycleScale : Component
{
    public float targetScale { get; init; } = 1.2f;
    public float scaleTime { get; init; } = 0.5f; // seconds for one direction

    protected override void OnStart() => Node.Scale(targetScale, scaleTime).Repeat(-1, Loop.Swing);
}
