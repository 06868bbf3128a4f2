using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Keeps everything in the picture that the camera shows across a view of 1080 × 1920: a taller view shows more above and below.</summary>
public sealed class CameraAdjust : Component
{
    private const float DesignRatio = 1920f / 1080;

    private Camera? _camera;
    private float _halfHeight;
    private float _fieldOfView;

    protected override void OnAdded()
    {
        _camera = Node.Get<Camera>() ?? throw new InvalidOperationException($"'{Node.Name}' has no camera to adjust.");
        (_halfHeight, _fieldOfView) = (_camera.HalfHeight, _camera.FieldOfView);
        View.Resized += Adjust;
        Adjust();
    }

    protected override void OnRemoved() => View.Resized -= Adjust;

    private void Adjust()
    {
        var taller = Math.Max(1, (float)View.Height / View.Width / DesignRatio);
        _camera!.HalfHeight = _halfHeight * taller;
        _camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(taller * MathF.Tan(float.DegreesToRadians(_fieldOfView) / 2)));
    }
}
