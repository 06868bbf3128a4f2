/*
 * Cuts an area down to its filled share, for the four straight directions; other kinds keep the
 * whole area.
 */
namespace Diorama.Ui;

internal readonly record struct PictureFill(FillKind Kind, float Amount, float Start) // the start of a ring, in turns from the top
{
    public static PictureFill Whole => new(FillKind.None, 1, 0);

    public Area Part(Area area)
    {
        // Keeps the part inside the area. From right to left, 0.25 of a width of 200 starts at X +
        // 150 and is 50 wide.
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
