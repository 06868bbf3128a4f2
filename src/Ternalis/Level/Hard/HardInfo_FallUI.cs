namespace Ternalis.UI.MainMenu;

/// <summary>Explains toys that fall into the slot row.</summary>
public sealed class HardInfo_FallUI : HardInfoUI
{
    // Two toys that are already in the row.
    private const int Pair = 2;

    public static void Open() => Show<HardInfo_FallUI>([]);

    protected override int KindFor(int place) => place < Pair ? 0 : 1;
}
