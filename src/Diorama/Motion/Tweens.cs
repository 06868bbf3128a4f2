using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Motion;

public static class Tweens
{
    // In all of these, s is the length in seconds.
    public static Tween Move(this Node n, Vector3 world, float s) =>
        Start(n, Channels.Place, world, s, static n => n.Position, static (n, value) => n.Position = value, Vector3.Lerp);

    public static Tween MoveLocal(this Node n, Vector3 local, float s) =>
        Start(n, Channels.Place, local, s, static n => n.LocalPosition, static (n, value) => n.LocalPosition = value, Vector3.Lerp);

    public static Tween MoveSpot(this UiNode n, Vector2 spot, float s) =>
        Start(n, Channels.PlaceX | Channels.PlaceY, spot, s, static n => n.Spot, static (n, value) => n.Spot = value, Vector2.Lerp);

    // Axis 0 is x, 1 is y and 2 is z.
    public static Tween MoveAxis(this Node n, int axis, float local, float s) =>
        Start(n, (Channels)((int)Channels.PlaceX << axis), local, s, n => n.LocalPosition[axis], (n, value) => n.LocalPosition = n.LocalPosition.WithElement(axis, value), float.Lerp);

    // Along a smooth curve that starts at the current position.
    public static Tween MoveAlong(this Node n, IReadOnlyList<Vector3> points, float s, bool local = false) => Start(new PathChange(n, points, local), s);

    public static Tween Scale(this Node n, Vector3 to, float s) =>
        Start(n, Channels.Scale, to, s, static n => n.LocalScale, static (n, value) => n.LocalScale = value, Vector3.Lerp);

    public static Tween Scale(this Node n, float to, float s) => n.Scale(new Vector3(to), s);

    public static Tween ScaleAxis(this Node n, int axis, float to, float s) =>
        Start(n, (Channels)((int)Channels.ScaleX << axis), to, s, n => n.LocalScale[axis], (n, value) => n.LocalScale = n.LocalScale.WithElement(axis, value), float.Lerp);

    // Takes the shortest way.
    public static Tween TurnTo(this Node n, Vector3 localAngles, float s) =>
        Start(n, Channels.Turn, Turning.FromAngles(localAngles), s, static n => n.LocalRotation, static (n, value) => n.LocalRotation = value, Quaternion.Slerp);

    // By any angle, including several full turns.
    public static Tween TurnBy(this Node n, Vector3 localAngles, float s) =>
        Start(n, Channels.Turn, localAngles, s, static n => n.LocalAngles, static (n, value) => n.LocalAngles = value, static (from, by, way) => from + by * way);

    // About z, also by several full turns.
    internal static Tween TurnFlat(this Node n, float? from, float to, float s) =>
        Start(n, Channels.Turn, to, s, n => from ?? Nearer(n.LocalAngles.Z, to), static (n, value) => n.LocalAngles = n.LocalAngles with { Z = value }, float.Lerp);

    public static Tween Fade(this UiNode n, float opacity, float s) =>
        Start(n, Channels.Opacity, opacity, s, static n => n.Opacity, static (n, value) => n.Opacity = value, float.Lerp);

    public static Tween Tint(this UiNode n, Rgba to, float s) =>
        Start(n, Channels.Tint, to, s, static n => n.Color, static (n, value) => n.Color = value, Rgba.Blend);

    public static Tween Fill(this Picture n, float to, float s) =>
        Start(n, Channels.Fill, to, s, static n => n.Fill, static (n, value) => n.Fill = value, float.Lerp);

    public static Tween Value(this Gauge n, float to, float s) =>
        Start(n, Channels.Value, to, s, static n => n.Value, static (n, value) => n.Value = value, float.Lerp);

    // The strength is the length of the first swing, the randomness the most that a swing turns away from straight back, in degrees.
    public static Tween ShakePlace(this Node n, float s, float strength, int swings = 10, float randomness = 90) =>
        Start(new ShakeChange(n, Channels.Place, strength, swings, randomness), s).With(Ease.Linear);

    // The strength is a share of the scale.
    public static Tween ShakeScale(this Node n, float s, float strength, int swings = 10) =>
        Start(new ShakeChange(n, Channels.Scale, strength, swings, 90), s).With(Ease.Linear);

    public static Tween Number(float from, float to, float s, Action<float> set, IAlive? owner = null) => Start(new NumberChange(from, to, set, owner), s);

    // Includes the target's parts of timelines, but not its children.
    public static void EndAll(IAlive target, bool finish = false) => Session.Current.Motions.EndAll(target, finish);

    /// <summary>Follows a moving goal smoothly, without overshooting. <paramref name="time"/> is the approximate delay in seconds.</summary>
    public static float Chase(float now, float goal, ref float speed, float time, float delta)
    {
        // The exact solution for a critically damped spring, so that the result doesn't depend on the frame rate.
        var stiffness = 2 / Math.Max(time, 1e-4f);
        var fading = MathF.Exp(-stiffness * delta);
        var distance = now - goal;
        var pull = (speed + stiffness * distance) * delta;
        speed = (speed - stiffness * pull) * fading;
        return goal + (distance + pull) * fading;
    }

    // 330 degrees are the same as -30.
    private static float Nearer(float angle, float to) => angle > 0 && MathF.Abs(to - angle + 360) < MathF.Abs(to - angle) ? angle - 360 : angle;

    private static Tween Start<TTarget, TValue>(
        TTarget target, Channels channels, TValue to, float seconds, Func<TTarget, TValue> get, Action<TTarget, TValue> set, Func<TValue, TValue, float, TValue> mix)
        where TTarget : IAlive =>
        Start(new ValueChange<TTarget, TValue>(target, channels, to, get, set, mix), seconds);

    private static Tween Start(Change change, float seconds) => Session.Current.Motions.Add(new Tween(change, seconds));
}
