/*
 * Spins its node around Z; scaling by delta keeps the speed independent of the frame rate.
 */
using Diorama.Scenes;

namespace Ternalis;

public sealed class TicketRotate : Component
{
    public int speed { get; set; } = 300; // degrees per second

    protected override void OnFrame(float delta) => Node.LocalAngles = Node.LocalAngles with { Z = Node.LocalAngles.Z + speed * delta };
}
