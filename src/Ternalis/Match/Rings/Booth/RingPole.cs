using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>The remaining rings. Eight of them are visible; the number beside the pole shows the total.</summary>
public sealed class RingPole : Component
{
    private const int Room = 8;
    private const float Foot = 0.63f;
    private const float Step = 0.65f;

    private readonly Figure[] _rings = new Figure[Room];

    /// <summary>Position of the top ring.</summary>
    public Vector3 Top { get; private set; }

    /// <param name="count">Without the ring in the player's hand.</param>
    /// <param name="next">Number of the top ring.</param>
    public void Show(int count, int next)
    {
        var shown = Math.Min(count, Room);
        for (var i = 0; i < Room; i++)
        {
            _rings[i].Node.Active = i < shown;
            _rings[i].Tint = count == 1 ? RingColors.Gold : RingColors.Of(next + Math.Max(0, shown - 1 - i));
        }
        Top = Node.ToWorld(new Vector3(0, Foot + Step * Math.Max(0, shown - 1), 0));
    }

    protected override void OnAdded()
    {
        var model = Assets.Now<Model>("models/rings/spare");
        for (var i = 0; i < Room; i++)
            _rings[i] = new Node("spare", Node) { LocalPosition = new Vector3(0, Foot + Step * i, 0), Active = false }.Add(new Figure { Model = model });
    }
}
