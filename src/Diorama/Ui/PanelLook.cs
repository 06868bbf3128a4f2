namespace Diorama.Ui;

/// <summary>How the theme draws a rounded panel: shadow, border, lip, face, light and sheen, from back to front. Widths are UI units.</summary>
internal sealed record PanelLook
{
    public required string Name { get; init; }
    public Rgba Top { get; init; }
    public Rgba Bottom { get; init; }
    public float Radius { get; init; }

    /// <summary>Above 0: only a band of this width along the edge is drawn, and nothing inside it, no shadow either.</summary>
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
}
