/*
 * Base for components that find scene objects under a finger or mouse. It listens for touches from
 * the time it is added until it is removed, and subclasses override the empty handlers. A subclass
 * must set SceneCamera before it looks anything up, because all rays start there.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

public abstract class ItemPicker : Component
{
    private const float Reach = 300;
    private const float FingerRadius = 50; // UI units
    private const int Directions = 18;

    private static readonly Plane GroundPlane = new(Vector3.UnitY, 0);

    protected Camera SceneCamera { get; set; } = null!;
    /// <summary>
    /// One bit per layer. Objects on other layers neither count as hits nor block the ray.
    /// </summary>
    protected virtual uint PickedLayers => 1u << Consts.LAYER_ITEMS | 1u << Consts.LAYER_MOVE;

    protected override void OnAdded()
    {
        InputManager.AddTouchBeginListener(onTouchBegin);
        InputManager.AddTouchMoveListener(onTouchMove);
        InputManager.AddTouchEndListener(onTouchEnd);
    }

    protected override void OnRemoved()
    {
        InputManager.RemoveTouchBeginListener(onTouchBegin);
        InputManager.RemoveTouchMoveListener(onTouchMove);
        InputManager.RemoveTouchEndListener(onTouchEnd);
    }

    protected virtual void onTouchBegin(float x, float y) { }

    protected virtual void onTouchMove(float x, float y) { }

    protected virtual void onTouchEnd(float x, float y) { }

    protected virtual void onGameRestart(object[] args) { }

    /// <summary>
    /// Gives infinite coordinates if the camera finds no point on the ground.
    /// </summary>
    protected Vector3 screenToPlaneProjection(Vector2 screen) => SceneCamera.OnPlane(screen, GroundPlane) ?? new Vector3(float.PositiveInfinity);

    protected virtual Node? getObjByMousePoint(Vector2 point) => Utils.IsClickOnUI() ? null : FindAt(point);

    /// <summary>
    /// Doesn't check for UI above the point, unlike getObjByMousePoint.
    /// </summary>
    protected Node? FindAt(Vector2 point)
    {
        if (Hit(point) is { } node)
            return node;

        // Fingers miss small toys, so look around the point, too.
        var radius = FingerRadius * View.PixelsPerUnit;
        // The 18 points lie 20 degrees apart on a circle. The first hit wins, even if a later one
        // is closer.
        for (var i = 0; i < Directions; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / Directions);
            if (Hit(point + new Vector2(cosine, sine) * radius) is { } near)
                return near;
        }
        return null;
    }

    private Node? Hit(Vector2 point) => Physics.Cast(SceneCamera.RayAt(point), Reach, PickedLayers, out var hit) ? hit.Node : null;
}
