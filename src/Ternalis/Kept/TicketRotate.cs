using Diorama.Scenes;

namespace Ternalis;

/// <summary>Turns flat on the screen.</summary>
public sealed class TicketRotate : Component
{
    /// <summary>Degrees a second.</summary>
    public int speed { get; set; } = 300;

    protected override void OnFrame(float delta) => Node.LocalAngles = Node.LocalAngles with { Z = Node.LocalAngles.Z + speed * delta };
}
