using Diorama;

namespace Ternalis;

public sealed class MineGameConst
{
    private static readonly PerSession<MineGameConst> Current = new(() => new MineGameConst());

    public static MineGameConst Instance => Current.Value;

    public bool IsTest { get; set; } // keys for developers in levels; the console switches it
    public bool IsIOS { get; set; } // the store may restrict parts of the game: see ConfigMgr.GetDesignMode
}
