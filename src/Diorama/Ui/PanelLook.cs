using System.Numerics;

namespace Diorama.Ui;

/// <summary>A rounded panel of the theme, drawn back to front: shadow, border, lip, face, light and sheen. Widths are in UI units.</summary>
internal sealed record PanelLook
{
    // The height of the lip that stays visible when pressed.
    private const float PressedLip = 3;

    private static readonly Rgba Solid = new(1, 1, 1);

    private PanelLook? _shape;

    public Rgba Top { get; init; }
    public Rgba Bottom { get; init; }
    public float Radius { get; init; }
    public float Stroke { get; init; } // above 0, only a ring of this width is drawn, and the shadow glows around it
    public float Border { get; init; }
    public Rgba BorderColor { get; init; }
    public float Lip { get; init; } // the visible thickness, below the face
    public Rgba LipColor { get; init; }
    public float Light { get; init; } // width of the band along the upper edge: light on raised parts, dark on recessed ones
    public Rgba LightColor { get; init; }
    public float Sheen { get; init; } // opacity of the shine on the upper half of buttons and ribbons
    public float ShadowDrop { get; init; }
    public float ShadowBlur { get; init; }
    public Rgba ShadowColor { get; init; }
    public Rgba TextEdge { get; init; } // for the outline of texts on the panel

    public bool IsPlain => this is { Radius: 0, Border: 0, Stroke: 0, Lip: 0 };
    public bool IsOneColor => IsPlain && Top == Bottom && this is { Light: 0, Sheen: 0, ShadowColor.A: 0 };
    public float Travel => MathF.Max(0, Lip - PressedLip); // how far the face moves down when pressed

    public PanelLook? Tail { get; init; } // the ends of a ribbon, behind the panel
    public PanelLook? Off { get; init; } // when disabled; null: the same look in grey

    // The panel as a mask: face, lip and border.
    public PanelLook Shape => _shape ??= this with { Top = Solid, Bottom = Solid, BorderColor = Solid, LipColor = Solid, ShadowColor = default };

    // The point is relative to the panel's centre; half is half its size.
    public bool Covers(Vector2 at, Vector2 half)
    {
        var radius = MathF.Min(Radius, MathF.Min(half.X, half.Y));
        var corner = Vector2.Abs(at) - half + new Vector2(radius);
        var distance = MathF.Min(MathF.Max(corner.X, corner.Y), 0) + Vector2.Max(corner, Vector2.Zero).Length() - radius;
        return distance <= 0 && (Stroke <= 0 || distance >= -Stroke);
    }

    // Share 0 is released, 1 is pressed.
    public PanelLook Pressed(float share) => this with
    {
        Lip = Lip - Travel * share,
        Top = Rgba.Blend(Top, Bottom, share),
        Light = Light * (1 - share),
        Sheen = float.Lerp(Sheen, MathF.Min(Sheen, 0.07f), share),
    };
}
