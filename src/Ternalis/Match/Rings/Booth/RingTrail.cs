using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

public sealed class RingTrail : Component
{
    private const int Most = 34;
    private const float Step = 0.05f; // seconds of flight between two dots

    // Seconds of flight without dots. They would be behind the hand at the start and on top of the toy at the end.
    private const float Begin = 0.15f, End = 0.25f;

    private const float GrowTime = 0.25f;
    private const float CreepTime = 0.4f;

    private readonly Node[] _dots = new Node[Most];
    private float _creep;

    public RingFlight? Flight { get; set; } // null hides the dots

    protected override void OnAdded()
    {
        var model = Assets.Now<Model>("models/rings/dot");
        var material = Assets.Now<Material>("materials/aim");
        for (var i = 0; i < Most; i++)
        {
            _dots[i] = new Node("dot", Node) { Active = false };
            _dots[i].Add(new Figure { Model = model, Material = material, CastsShadow = false });
        }
    }

    protected override void OnLateFrame(float delta)
    {
        _creep = (_creep + delta / CreepTime) % 1;
        var last = Flight is { } shown ? shown.LandingTime - End : 0;
        for (var i = 0; i < Most; i++)
        {
            var time = Begin + Step * (i + _creep);
            var isShown = time < last;
            _dots[i].Active = isShown;
            if (!isShown)
                continue;
            _dots[i].Position = Flight!.Value.At(time);
            _dots[i].LocalScale = new Vector3(MathF.Min(1, (time - Begin) / GrowTime) * MathF.Min(1, (last - time) / Step));
        }
    }
}
