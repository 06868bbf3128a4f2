using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Moves an element to and fro between two others. Written in layouts as <c>&lt;domovebetween from="A" to="B" time="1"/&gt;</c> inside it.</summary>
public sealed class DoMoveBetween : Component
{
    public UiNode? obj { get; init; } // null: the element itself
    public required UiNode pos_1 { get; init; }
    public required UiNode pos_2 { get; init; }
    public float time { get; init; } = 1; // seconds for one direction

    protected override void OnAdded()
    {
        if ((obj ?? Node as UiNode) is not { } element)
            return;
        element.Spot = pos_1.Spot;
        element.MoveSpot(pos_2.Spot, time).Repeat(-1, Loop.Swing);
    }
}
