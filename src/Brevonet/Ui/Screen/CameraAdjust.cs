/*
 * Runs once in OnStart and enlarges the camera's view by a factor taken from the screen's
 * proportions. It multiplies the camera's own value, so a second run would enlarge it again.
 */
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Keeps a camera's horizontal field of view on taller screens.</summary>
public sealed class CameraAdjust : Component
{
    public int ManualWidth { get; init; } = 720;
    public int ManualHeight { get; init; } = 1280;

    protected override void OnStart()
    {
        if (View.Width == 0 || Node.Get<Camera>() is not { } camera)
            return;
        // On 1080 × 2400, 720 / 1080 * 2400 = 1600, and 1600 / 1280 gives the factor 1.25. Wider
        // screens stop at 1280, so the factor is 1.
        var height = MathF.Max(ManualHeight, MathF.Round((float)ManualWidth / View.Width * View.Height));
        if (camera.IsFlat)
            camera.HalfHeight *= height / ManualHeight;
        else
            camera.FieldOfView *= height / ManualHeight;
    }
}
