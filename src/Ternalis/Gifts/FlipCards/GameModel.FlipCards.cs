namespace Ternalis;

public sealed partial class GameModel
{
    public IReadOnlyList<PropsConfig> flipGiftList => RowsOf(GoldsType.flip);

    public int FlipLevel
    {
        // After the last gift it continues with the second, because the first is only given once.
        get => data.flipLevel != 0 && data.flipLevel % flipGiftList.Count == 0 ? data.flipLevel + 1 : data.flipLevel;
        set => Save(ref data.flipLevel, value);
    }

    public PropsConfig GetFlipGiftConfig() => flipGiftList[FlipLevel % flipGiftList.Count];
}
