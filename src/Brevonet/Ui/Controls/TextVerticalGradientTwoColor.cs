using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Colours a whole text with a vertical gradient. Written in layouts as <c>&lt;gradient top="#FFF" bottom="#000" center="0.5"/&gt;</c> inside it.</summary>
public sealed class TextVerticalGradientTwoColor : Component
{
    public Rgba topColor { get; init; } = new(1, 1, 1);
    public Rgba bottomColor { get; init; } = new(0, 0, 0);
    public float center { get; init; } = 0.5f; // the height of the gradient's middle, from 0 to 1

    public Rgba GetGradientColor(Rgba bottom, Rgba top, float t) => center switch
    {
        0 => bottom,
        1 => top,
        _ => Rgba.Blend(bottom, top, Math.Clamp(t < center ? t / center / 2 : 0.5f + (t - center) / (1 - center) / 2, 0, 1)),
    };

    protected override void OnEnabled()
    {
        if (Node is Label text)
            text.Gradient = new TextGradient([.. new[] { 0, center, 1 }.Distinct().Select(at => new GradientStop(at, GetGradientColor(bottomColor, topColor, at)))]);
    }

    protected override void OnDisabled()
    {
        if (Node is Label text)
            text.Gradient = null;
    }
}
