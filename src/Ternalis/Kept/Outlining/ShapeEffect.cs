/*
 * Keeps a second camera that renders one layer into a surface of its own, and hands that surface
 * to Paint in the derived class. OnAdded finds or creates this camera, OnBeforePicture keeps its
 * view and size up to date, and OnPicture then paints or just copies the picture. Without a main
 * camera on the node no second one exists, and the picture passes through unchanged. Derived
 * classes borrow their temporary surfaces from Between.
 */
using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Draws outlines around the objects of one layer. A second camera renders them as plain shapes.</summary>
public abstract class ShapeEffect : PostEffectBase
{
    private Camera? _mainCamera;
    private Camera? _outlineCamera;
    /// <summary>
    /// True only for a camera created here. One placed by the scene keeps its own view.
    /// </summary>
    private bool _follows;
    private Surface? _first, _second;

    protected abstract string CameraName { get; }
    protected abstract int Layer { get; } // of the outlined objects
    protected virtual int Shift => 0; // each step halves the resolution of the shapes
    protected virtual Camera? PlacedCamera => null; // provided by the scene, with a view of its own

    protected override void OnAdded()
    {
        _mainCamera = Node.Get<Camera>();
        if (_mainCamera is null)
            return;
        // Read before NewCamera runs, because that destroys the child with this name.
        var placed = PlacedCamera;
        _outlineCamera = placed ?? NewCamera();
        _follows = placed is null;
        (_outlineCamera.Surface, _outlineCamera.ShowsShapes, _outlineCamera.Layers) = (NewSurface(), true, 1u << Layer);
        Follow();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Switch(true);
    }

    protected override void OnDisabled()
    {
        Switch(false);
        base.OnDisabled();
    }

    protected override void OnRemoved()
    {
        _outlineCamera?.Surface?.Dispose();
        _outlineCamera?.Node.Destroy();
        _first?.Dispose();
        _second?.Dispose();
    }

    /// <summary>
    /// Compares sizes after the shift: with a Shift of 1, a view of 1920 by 1080 needs shapes of
    /// 960 by 540.
    /// </summary>
    protected override void OnBeforePicture()
    {
        if (_outlineCamera is null)
            return;
        Follow();
        // The window may have been resized.
        var shapes = _outlineCamera.Surface!;
        if (shapes.Width == View.Width >> Shift && shapes.Height == View.Height >> Shift)
            return;
        // The camera gets its new surface before the old one is disposed, so it never holds a
        // disposed one.
        _outlineCamera.Surface = NewSurface();
        shapes.Dispose();
    }

    protected sealed override void OnPicture(Surface source, Surface target)
    {
        // If the shader or the second camera is missing, the copy keeps the target from staying
        // unpainted.
        if (_Material is { } material && _outlineCamera?.Surface is { } shapes)
            Paint(material, shapes, source, target);
        else
            source.CopyTo(target);
    }

    protected abstract void Paint(Filter material, Surface shapes, Surface source, Surface target);

    /// <summary>
    /// There is only one pair. A request for another size disposes it, so don't keep the surfaces
    /// beyond the current Paint.
    /// </summary>
    protected (Surface First, Surface Second) Between(int width, int height) // temporary, reused until another size is requested
    {
        // Sizes are compared as at least 1, because shifting a small picture can give 0.
        if (_first is null || _second is null || _first.Width != Math.Max(1, width) || _first.Height != Math.Max(1, height))
        {
            _first?.Dispose();
            _second?.Dispose();
            (_first, _second) = (new Surface(width, height), new Surface(width, height));
        }
        return (_first, _second);
    }

    private Camera NewCamera()
    {
        // Removes a child of the same name first, so that there are never two.
        Node.Child(CameraName)?.Destroy();
        // Without an offset from its parent, the new camera looks from the same place and in the
        // same direction as the main one.
        var node = new Node(CameraName, Node) { LocalPosition = Vector3.Zero, LocalRotation = Quaternion.Identity, LocalScale = Vector3.One };
        return node.Add(new Camera { Depth = -999 });
    }

    private Surface NewSurface() => new(View.Width >> Shift, View.Height >> Shift);

    // Gives the second camera the same view as the main one.
    private void Follow()
    {
        if (!_follows)
            return;
        var (own, main) = (_outlineCamera!, _mainCamera!);
        (own.Near, own.Far, own.FieldOfView) = (main.Near, main.Far, main.FieldOfView);
        (own.IsFlat, own.HalfHeight) = (main.IsFlat, main.HalfHeight);
    }

    private void Switch(bool on)
    {
        // The camera sits on another node, which may already be gone when this effect is switched
        // off.
        if (_outlineCamera is { IsAlive: true } camera)
            camera.Enabled = on;
    }
}
