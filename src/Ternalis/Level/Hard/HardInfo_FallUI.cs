namespace Ternalis.UI.MainMenu;

/// <summary>Explains toys that fall into the slot row.</summary>
public sealed class HardInfo_FallUI : HardInfoUI
{
    /// <summary>Two toys that are already in the row.</summary>
    private const int Pair = 2;

    public static void Open() => Show<HardInfo_FallUI>([]);

    protected override int KindFor(int place) => place < Pair ? 0 : 1;
}
