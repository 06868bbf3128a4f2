using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Colours each letter in bands from top to bottom.</summary>
public sealed class TextVerticalGradientThreeColor : Component
{
    /// <summary>At 0.85 of the height and above.</summary>
    public Rgba colorTop { get; init; } = new(1, 0, 0);

    /// <summary>At 0.5.</summary>
    public Rgba colorCenterTop { get; init; } = new(1, 0, 0);

    /// <summary>At 0.3.</summary>
    public Rgba colorCenter { get; init; } = new(0, 0, 1);

    /// <summary>At 0.1.</summary>
    public Rgba colorBottomTop { get; init; } = new(1, 0, 0);

    public Rgba colorBottom { get; init; } = new(0, 1, 0);

    /// <summary>Not used, like <see cref="CorolcenterPoint"/>: the heights are fixed.</summary>
    public float centerPoint { get; init; } = 0.3f;

    public static float CorolcenterPoint { get; set; } = 0.8f;

    /// <summary>Multiplies the top and bottom colours by the text's own colour.</summary>
    public bool MultiplyTextColor { get; init; }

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
