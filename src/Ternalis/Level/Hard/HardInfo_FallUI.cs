/*
 * Gives the first two places of the demo toy 0 and the later ones toy 1.
 */
namespace Ternalis.UI.MainMenu;

public sealed class HardInfo_FallUI : HardInfoUI
{
    private const int Pair = 2; // already in the row

    public static void Open() => Show<HardInfo_FallUI>([]);

    protected override int KindFor(int place) => place < Pair ? 0 : 1;
}
