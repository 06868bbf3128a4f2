using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

public sealed class RingPole : Component
{
    private const int Room = 8; // visible rings; the number beside the pole shows the total
    private const float Foot = 0.63f;
    private const float Step = 0.65f;

    private readonly Figure[] _rings = new Figure[Room];

    public Vector3 Top { get; private set; }

    public void Show(int count, int next) // without the ring in the hand; next is the number of the top ring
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
