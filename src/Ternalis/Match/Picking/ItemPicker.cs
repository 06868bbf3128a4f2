using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Hears of touches and finds the object under a finger.</summary>
public abstract class ItemPicker : Component
{
    private const float Reach = 300;

    /// <summary>A finger is this thick, in units of the interface.</summary>
    private const float FingerRadius = 50;
    private const int Directions = 18;

    private static readonly Plane GroundPlane = new(Vector3.UnitY, 0);

    protected Camera SceneCamera { get; set; } = null!;

    /// <summary>Layers of the objects that can be found, bit n for layer n.</summary>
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

    /// <summary>Another attempt has begun.</summary>
    protected virtual void onGameRestart(object[] args) { }

    /// <summary>The point on the ground that is seen at a point of the screen.</summary>
    protected Vector3 screenToPlaneProjection(Vector2 screen) => SceneCamera.OnPlane(screen, GroundPlane) ?? new Vector3(float.PositiveInfinity);

    /// <summary>The object that a touch at this point means; null when the interface lies there.</summary>
    protected virtual Node? getObjByMousePoint(Vector2 point) => Utils.IsClickOnUI() ? null : FindAt(point);

    /// <summary>Straight below the point, else the first one found around it.</summary>
    protected Node? FindAt(Vector2 point)
    {
        if (Hit(point) is { } node)
            return node;

        var radius = FingerRadius * View.PixelsPerUnit;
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
