using System.Numerics;

namespace Diorama.Ui;

/// <summary>How the theme draws a rounded panel: shadow, border, lip, face, light and sheen, from back to front. Widths are UI units.</summary>
internal sealed record PanelLook
{
    /// <summary>What stays of the lip under a pressed face.</summary>
    private const float PressedLip = 3;

    private static readonly Rgba Solid = new(1, 1, 1);

    private PanelLook? _shape;

    public required string Name { get; init; }
    public Rgba Top { get; init; }
    public Rgba Bottom { get; init; }
    public float Radius { get; init; }

    /// <summary>Above 0: only a band of this width along the edge is drawn, and nothing inside it. The shadow becomes a glow around the band.</summary>
    public float Stroke { get; init; }

    public float Border { get; init; }
    public Rgba BorderColor { get; init; }

    /// <summary>The thickness of the plate, seen below its face.</summary>
    public float Lip { get; init; }
    public Rgba LipColor { get; init; }

    /// <summary>A band along the upper edge: light on raised parts, dark on sunk ones.</summary>
    public float Light { get; init; }
    public Rgba LightColor { get; init; }

    /// <summary>Opacity of the gleam on the upper half of buttons and ribbons.</summary>
    public float Sheen { get; init; }

    public float ShadowDrop { get; init; }
    public float ShadowBlur { get; init; }
    public Rgba ShadowColor { get; init; }

    /// <summary>Around texts that stand on the panel.</summary>
    public Rgba TextEdge { get; init; }

    /// <summary>A rectangle without any rim.</summary>
    public bool IsPlain => this is { Radius: 0, Border: 0, Stroke: 0, Lip: 0 };

    /// <summary>How far the face goes down when pressed.</summary>
    public float Travel => MathF.Max(0, Lip - PressedLip);

    /// <summary>The two ends of a ribbon, behind the plate. Null: it has none.</summary>
    public PanelLook? Tail { get; init; }

    /// <summary>How it looks when it cannot be used. Null: the same.</summary>
    public PanelLook? Off { get; init; }

    /// <summary>What it covers when it serves as a mask: face, lip and border.</summary>
    public PanelLook Shape => _shape ??= this with { Top = Solid, Bottom = Solid, BorderColor = Solid, LipColor = Solid, ShadowColor = default };

    /// <param name="at">From the middle of the panel.</param>
    /// <param name="half">Of the panel's size.</param>
    public bool Covers(Vector2 at, Vector2 half)
    {
        var radius = MathF.Min(Radius, MathF.Min(half.X, half.Y));
        var corner = Vector2.Abs(at) - half + new Vector2(radius);
        var distance = MathF.Min(MathF.Max(corner.X, corner.Y), 0) + Vector2.Max(corner, Vector2.Zero).Length() - radius;
        return distance <= 0 && (Stroke <= 0 || distance >= -Stroke);
    }

    /// <summary>The look of a button on its way down.</summary>
    /// <param name="share">0: at rest, 1: pressed.</param>
    public PanelLook Pressed(float share) => this with
    {
        Lip = Lip - Travel * share,
        Top = Rgba.Blend(Top, Bottom, share),
        Light = Light * (1 - share),
        Sheen = float.Lerp(Sheen, MathF.Min(Sheen, 0.07f), share),
    };
}
