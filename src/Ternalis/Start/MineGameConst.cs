using Diorama;

namespace Ternalis;

public sealed class MineGameConst
{
    private static readonly PerSession<MineGameConst> Current = new(() => new MineGameConst());

    public static MineGameConst Instance => Current.Value;

    /// <summary>Enables the keys for developers in levels. The console switches it.</summary>
    public bool IsTest { get; set; }

    /// <summary>The store may restrict parts of the game: see <see cref="ConfigMgr.GetDesignMode"/>.</summary>
    public bool IsIOS { get; set; }
}
