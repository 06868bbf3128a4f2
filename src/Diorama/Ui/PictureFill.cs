namespace Diorama.Ui;

/// <param name="Start">Where a ring begins, in turns from the top.</param>
internal readonly record struct PictureFill(FillKind Kind, float Amount, float Start)
{
    public static PictureFill Whole => new(FillKind.None, 1, 0);
}
