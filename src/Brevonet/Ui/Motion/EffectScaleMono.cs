using System.Numerics;
using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Scales an effect that was made for a view of 1080 × 1920 to the current view.</summary>
public sealed class EffectScaleMono : Component
{
    private static readonly Vector2 Design = new(1080, 1920);

    protected override void OnEnabled()
    {
        View.Resized += Fit;
        Fit();
    }

    protected override void OnDisabled() => View.Resized -= Fit;

    private void Fit() => Node.LocalScale = new Vector3(View.UiSize / Design, 1);
}
