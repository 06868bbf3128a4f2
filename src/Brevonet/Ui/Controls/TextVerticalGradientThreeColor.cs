using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

public sealed class TextVerticalGradientThreeColor : Component
{
    public Rgba colorTop { get; init; } = new(1, 0, 0);
    public Rgba colorCenterTop { get; init; } = new(1, 0, 0);
    public Rgba colorCenter { get; init; } = new(0, 0, 1);
    public Rgba colorBottomTop { get; init; } = new(1, 0, 0);
    public Rgba colorBottom { get; init; } = new(0, 1, 0);

    public float centerPoint { get; init; } = 0.3f; // not used, like CorolcenterPoint: the heights are fixed
    public static float CorolcenterPoint { get; set; } = 0.8f;

    public bool MultiplyTextColor { get; init; } // multiplies the top and bottom colours by the text's own colour

    public static Rgba Multiply(Rgba a, Rgba b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    protected override void OnEnabled()
    {
        if (Node is not Label text)
            return;
        text.Gradient = new TextGradient(
            [new(0, Edge(colorBottom)), new(0.1f, colorBottomTop), new(0.3f, colorCenter), new(0.5f, colorCenterTop), new(0.85f, colorTop), new(1, Edge(colorTop))],
            PerLetter: true);

        Rgba Edge(Rgba color) => MultiplyTextColor ? Multiply(text.Color, color) : color;
    }

    protected override void OnDisabled()
    {
        if (Node is Label text)
            text.Gradient = null;
    }
}
