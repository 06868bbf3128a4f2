namespace Ternalis.UI.MainMenu;

/// <summary>Toys fall into the row by themselves.</summary>
public sealed class HardInfo_FallUI : HardInfoUI
{
    /// <summary>Two that lie in the row already.</summary>
    private const int Pair = 2;

    public static void Open() => Show<HardInfo_FallUI>([]);

    protected override int KindFor(int place) => place < Pair ? 0 : 1;
}
