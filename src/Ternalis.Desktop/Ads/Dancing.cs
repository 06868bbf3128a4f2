/*
 * Makes a toy hop to a steady beat by computing its pose afresh from the elapsed time in each
 * frame.
 */
using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.Desktop.Ads;

internal sealed class Dancing(UiNode toy, UiNode shadow, float late) : Component
{
    private const float Beat = 0.44f;
    private const int BeatsInBar = 4;
    private const float HopHeight = 70;
    private const float Swing = 9;
    private const float Softness = 0.14f;

    private Vector2 _ground;
    private float _time;

    protected override void OnAdded() => _ground = toy.Spot;

    protected override void OnFrame(float delta)
    {
        _time += delta;
        // The delay is in beats: with 0.5 the toy stays on the ground for the first 0.22 seconds.
        var beats = Math.Max(0, _time / Beat - late);
        // Each fourth beat, such as 3 to 4, is a higher leap with a full turn.
        var isLeap = (int)beats % BeatsInBar == BeatsInBar - 1;
        var inBeat = beats % 1;
        var height = MathF.Sin(inBeat * MathF.PI) * (isLeap ? 1.8f : 1);

        toy.Spot = _ground + new Vector2(0, height * HopHeight);
        toy.LocalAngles = new Vector3(0, isLeap ? inBeat * 360 : 0, Swing * MathF.Sin(beats * MathF.PI));
        // Squashed on the ground, stretched in the air.
        var stretch = 1 + Softness * (height - 0.5f);
        // The inverse width keeps the area the same. On the ground stretch is 0.93, at the top of
        // a normal hop 1.07.
        toy.LocalScale = new Vector3(1 / stretch, stretch, 1);
        shadow.LocalScale = new Vector3(1 - 0.25f * height);
    }
}
