using System.Numerics;

namespace Diorama.Ui;

/// <summary>A rounded panel of the theme, drawn back to front: shadow, border, lip, face, light and sheen. Widths are in UI units.</summary>
internal sealed record PanelLook
{
    // The height of the lip that stays visible when pressed.
    private const float PressedLip = 3;

    private static readonly Rgba Solid = new(1, 1, 1);

    private PanelLook? _shape;

    public required string Name { get; init; }
    public Rgba Top { get; init; }
    public Rgba Bottom { get; init; }
    public float Radius { get; init; }

    /// <summary>Greater than 0: draws only a ring of this width. The shadow becomes a glow around it.</summary>
    public float Stroke { get; init; }

    public float Border { get; init; }
    public Rgba BorderColor { get; init; }

    /// <summary>The visible thickness of the panel, below its face.</summary>
    public float Lip { get; init; }
    public Rgba LipColor { get; init; }

    /// <summary>Width of the band along the upper edge: light on raised parts, dark on recessed ones.</summary>
    public float Light { get; init; }
    public Rgba LightColor { get; init; }

    /// <summary>Opacity of the shine on the upper half of buttons and ribbons.</summary>
    public float Sheen { get; init; }

    public float ShadowDrop { get; init; }
    public float ShadowBlur { get; init; }
    public Rgba ShadowColor { get; init; }

    /// <summary>The outline colour for texts on this panel.</summary>
    public Rgba TextEdge { get; init; }

    /// <summary>Whether it is a rectangle without borders.</summary>
    public bool IsPlain => this is { Radius: 0, Border: 0, Stroke: 0, Lip: 0 };

    /// <summary>How far the face moves down when pressed.</summary>
    public float Travel => MathF.Max(0, Lip - PressedLip);

    /// <summary>The ends of a ribbon, behind the panel. Null: none.</summary>
    public PanelLook? Tail { get; init; }

    /// <summary>The disabled look. Null: the same look in grey.</summary>
    public PanelLook? Off { get; init; }

    /// <summary>The panel as a mask: face, lip and border.</summary>
    public PanelLook Shape => _shape ??= this with { Top = Solid, Bottom = Solid, BorderColor = Solid, LipColor = Solid, ShadowColor = default };

    /// <param name="at">Relative to the panel's centre.</param>
    /// <param name="half">Half the panel's size.</param>
    public bool Covers(Vector2 at, Vector2 half)
    {
        var radius = MathF.Min(Radius, MathF.Min(half.X, half.Y));
        var corner = Vector2.Abs(at) - half + new Vector2(radius);
        var distance = MathF.Min(MathF.Max(corner.X, corner.Y), 0) + Vector2.Max(corner, Vector2.Zero).Length() - radius;
        return distance <= 0 && (Stroke <= 0 || distance >= -Stroke);
    }

    /// <summary>The look of a button that is being pressed.</summary>
    /// <param name="share">0: released, 1: pressed.</param>
    public PanelLook Pressed(float share) => this with
    {
        Lip = Lip - Travel * share,
        Top = Rgba.Blend(Top, Bottom, share),
        Light = Light * (1 - share),
        Sheen = float.Lerp(Sheen, MathF.Min(Sheen, 0.07f), share),
    };
}
