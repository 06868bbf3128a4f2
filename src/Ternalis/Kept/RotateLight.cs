/*
 * Turns its node around Z at a steady speed, -360,000 / 5,000 = -72 per unit of time, and repeats
 * endlessly.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

public sealed class RotateLight : Component
{
    private const float Angle = -360_000;
    private const float Time = 5000;

    protected override void OnStart() => Node.TurnBy(new Vector3(0, 0, Angle), Time).With(Ease.Linear).Repeat(-1);
}
