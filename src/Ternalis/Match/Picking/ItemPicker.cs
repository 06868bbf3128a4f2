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

    /// <summary>A finger is this thick, in pixels of a view <see cref="UsualWidth"/> wide.</summary>
    private const float FingerRadius = 50;
    private const float UsualWidth = 1080;
    private const int Directions = 18;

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

    /// <summary>What lies straight below the point, else the first thing found around it. Nothing when the interface lies there.</summary>
    protected Node? getObjByMousePoint(Vector2 point)
    {
        if (Utils.IsClickOnUI())
            return null;
        if (Hit(point) is { } node)
            return node;

        var radius = FingerRadius * View.Width / UsualWidth;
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
