using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Shakes an element about once a second. Written in layouts as <c>&lt;boxrotate/&gt;</c> inside it.</summary>
public class BoxRotate : Component
{
    private const float Pause = 1;
    private const float TurnTime = 0.1f;
    private const float GrowTime = 0.7f;

    public float GrowsTo { get; set; } = 1; // the scale before the shaking starts

    protected override void OnStart()
    {
        var rattle = new Timeline();
        rattle.Gap(Pause);
        if (GrowsTo != 1)
            rattle.Add(Node.Scale(GrowsTo, GrowTime).With(Ease.Linear));
        foreach (var degrees in new[] { -15, 15, -15, 15 })
            rattle.Add(Node.TurnTo(new Vector3(0, 0, degrees), TurnTime).With(Ease.Linear));
        rattle.Add(Node.TurnTo(default, TurnTime).With(Ease.OutBounce));
        if (GrowsTo != 1)
            rattle.Add(Node.Scale(1, GrowTime).With(Ease.Linear));
        rattle.Repeat(-1).OwnedBy(this);
    }
}
