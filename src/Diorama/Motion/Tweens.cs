#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Motion;

public static class Tweens
{
    public static Tween Move(this Node n, Vector3 world, float s) => throw new NotImplementedException();
    public static Tween MoveLocal(this Node n, Vector3 local, float s) => throw new NotImplementedException();
    public static Tween MoveSpot(this UiNode n, Vector2 spot, float s) => throw new NotImplementedException();
    public static Tween MoveAxis(this Node n, int axis, float local, float s) => throw new NotImplementedException();
    public static Tween MoveAlong(this Node n, IReadOnlyList<Vector3> points, float s, bool local = false) => throw new NotImplementedException();
    public static Tween Scale(this Node n, Vector3 to, float s) => throw new NotImplementedException();
    public static Tween Scale(this Node n, float to, float s) => throw new NotImplementedException();
    public static Tween ScaleAxis(this Node n, int axis, float to, float s) => throw new NotImplementedException();
    public static Tween TurnTo(this Node n, Vector3 localAngles, float s) => throw new NotImplementedException();
    public static Tween TurnBy(this Node n, Vector3 localAngles, float s) => throw new NotImplementedException();
    public static Tween Fade(this UiNode n, float opacity, float s) => throw new NotImplementedException();
    public static Tween Tint(this UiNode n, Rgba to, float s) => throw new NotImplementedException();
    public static Tween Fill(this Picture n, float to, float s) => throw new NotImplementedException();
    public static Tween Value(this Gauge n, float to, float s) => throw new NotImplementedException();
    public static Tween ShakePlace(this Node n, float s, float strength, int swings = 10, float randomness = 90) => throw new NotImplementedException();
    public static Tween ShakeScale(this Node n, float s, float strength, int swings = 10) => throw new NotImplementedException();
    public static Tween Number(float from, float to, float s, Action<float> set, IAlive? owner = null) => throw new NotImplementedException();
    public static void EndAll(IAlive target, bool finish = false) { }
    public static float Chase(float now, float goal, ref float speed, float time, float delta) => throw new NotImplementedException();
}
