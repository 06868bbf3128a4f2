namespace Diorama.Ui;

/// <param name="Start">Start of a ring, in turns from the top.</param>
internal readonly record struct PictureFill(FillKind Kind, float Amount, float Start)
{
    public static PictureFill Whole => new(FillKind.None, 1, 0);

    /// <summary>The visible part of an area with a straight fill. For all other fills, the whole area.</summary>
    public Area Part(Area area)
    {
        var amount = Math.Clamp(Amount, 0, 1);
        return Kind switch
        {
            FillKind.LeftToRight => area with { Width = area.Width * amount },
            FillKind.RightToLeft => area with { X = area.X + area.Width * (1 - amount), Width = area.Width * amount },
            FillKind.BottomToTop => area with { Height = area.Height * amount },
            FillKind.TopToBottom => area with { Y = area.Y + area.Height * (1 - amount), Height = area.Height * amount },
            _ => area,
        };
    }
}
