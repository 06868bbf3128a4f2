namespace Diorama.Ui;

/// <param name="Start">Where a ring begins, in turns from the top.</param>
internal readonly record struct PictureFill(FillKind Kind, float Amount, float Start)
{
    public static PictureFill Whole => new(FillKind.None, 1, 0);

    /// <summary>What shows of an area that fills in a straight line. Of any other kind of fill it is all of it.</summary>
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
