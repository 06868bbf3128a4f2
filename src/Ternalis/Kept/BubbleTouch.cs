/*
 * Turns touches and the mouse wheel into the rotation of an object and the camera's field of view.
 * Each frame, OnFrame handles the wheel first, then either a pinch by the first two touches or a
 * drag by a single moving one. Both ways of zooming end in Look, which keeps the angle between 10
 * and 120 degrees.
 */
using System.Numerics;
using Diorama.Drawing;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Rotates a displayed object with one finger, and zooms with two fingers or the mouse wheel.</summary>
public sealed class BubbleTouch : Component
{
    private const float Turn = 0.2f; // degrees per pixel
    private const float UsualView = 60;
    private const float WheelStep = 3;
    private const float NearestView = 10, WidestView = 120;

    /// <summary>
    /// Finger distance at the start of the pinch, in effect the distance that stands for UsualView.
    /// It is 0 before the first pinch.
    /// </summary>
    private float _pinchStart;

    public required Node Bubble { get; init; }
    public Node? EffectContainer { get; init; } // rotates together with the object
    public required Camera SceneCamera { get; init; }

    protected override void OnFrame(float delta)
    {
        if (Input.Wheel != 0)
            Look(SceneCamera.FieldOfView - Input.Wheel * WheelStep);
        if (Input.Touches is [var first, var second, ..])
            Pinch(Vector2.Distance(first.Position, second.Position), second.Phase == TouchPhase.Began);
        else if (Input.Touches is [{ Phase: TouchPhase.Moved } only])
            Rotate(only.Delta * Turn);
    }

    private void Pinch(float distance, bool begins)
    {
        if (begins || _pinchStart <= 0)
            _pinchStart = distance;
        // Skipped at distance 0, which would divide by zero. After a start at 200 pixels, a
        // distance of 100 gives 100 * 60 / 200 = 30 degrees.
        if (_pinchStart > 0)
            Look(distance * UsualView / _pinchStart);
    }

    private void Look(float angle) => SceneCamera.FieldOfView = Math.Clamp(angle, NearestView, WidestView);

    private void Rotate(Vector2 degrees)
    {
        var turn = Turning.FromAngles(new Vector3(degrees.Y, 0, -degrees.X));
        // With the new turn on the left, the drag rotates about fixed axes and not about the
        // object's own, already tilted ones.
        Bubble.Rotation = turn * Bubble.Rotation;
        if (EffectContainer is not null)
            EffectContainer.Rotation = turn * EffectContainer.Rotation;
    }
}
