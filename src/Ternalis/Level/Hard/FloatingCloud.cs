using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Moves from edge to edge of the board in random curves. The play screen must have set the board's area first.</summary>
public abstract class FloatingCloud : Component
{
    private const int PathPoints = 10;
    private const float WidthShare = 0.7f, HeightShare = 0.5f; // fractions of the cloud's size that stay inside the edges

    // Degrees that the cloud tilts in flight, and the speed in units per second at which it reaches them.
    private const float Lean = 3, LeaningSpeed = 150;
    private const float LeanTime = 0.5f;

    protected const float FadeTime = 1;

    private int _lastEdge = -1;
    private float _before;
    private float _lean;
    private float _leanSpeed;

    public float flyTime { get; set; } = 3; // seconds from edge to edge
    public Ease ease { get; set; } = Ease.OutBounce;

    protected UiNode Cloud => (UiNode)Node;

    private static Vector2[] Board => Player.GameArea;

    protected void StartFlight()
    {
        if (Board.Length < 4 || Cloud.Parent is not UiNode sky)
            return;
        var points = new Vector3[PathPoints];
        for (var i = 0; i < PathPoints; i++)
            points[i] = new Vector3(NextPoint(sky), 0);
        _before = Cloud.LocalPosition.X;
        Cloud.MoveAlong(points, flyTime * PathPoints, local: true).With(ease).Then(StartFlight);
    }

    protected override void OnAdded() => this.Listen(BoardMessages.Fit, () =>
    {
        // The edges have moved.
        if (_lastEdge >= 0)
            StartFlight();
    });

    protected override void OnFrame(float delta)
    {
        var speed = (Cloud.LocalPosition.X - _before) / Math.Max(delta, 1e-3f);
        _before = Cloud.LocalPosition.X;
        _lean = Tweens.Chase(_lean, -Lean * Math.Clamp(speed / LeaningSpeed, -1, 1), ref _leanSpeed, LeanTime, delta);
        Cloud.LocalAngles = new Vector3(0, 0, _lean);
    }

    // A random point on an edge, but not on the same edge twice in a row.
    private Vector2 NextPoint(UiNode sky)
    {
        int edge;
        do
            edge = Rng.Game.Next(0, 4);
        while (edge == _lastEdge);
        _lastEdge = edge;

        var rest = Cloud.Size * new Vector2(WidthShare, HeightShare) / 2;
        var (top, bottom) = (sky.FromScreen(Board[0]).Y - rest.Y, sky.FromScreen(Board[1]).Y + rest.Y);
        var (left, right) = (sky.FromScreen(Board[2]).X + rest.X, sky.FromScreen(Board[3]).X - rest.X);
        return edge switch
        {
            0 => new Vector2(Rng.Game.Next(left, right), top),
            1 => new Vector2(Rng.Game.Next(left, right), bottom),
            2 => new Vector2(left, Rng.Game.Next(bottom, top)),
            _ => new Vector2(right, Rng.Game.Next(bottom, top)),
        };
    }
}
