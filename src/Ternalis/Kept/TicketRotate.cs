using Diorama.Scenes;

namespace Ternalis;

/// <summary>Rotates around the axis that points at the player.</summary>
public sealed class TicketRotate : Component
{
    /// <summary>Degrees per second.</summary>
    public int speed { get; set; } = 300;

    protected override void OnFrame(float delta) => Node.LocalAngles = Node.LocalAngles with { Z = Node.LocalAngles.Z + speed * delta };
}
