using Diorama;

namespace Ternalis;

/// <summary>What kind of build this is.</summary>
public sealed class MineGameConst
{
    private static readonly PerSession<MineGameConst> Current = new(() => new MineGameConst());

    public static MineGameConst Instance => Current.Value;

    /// <summary>Test keys and commands work.</summary>
    public bool IsTest { get; set; }

    /// <summary>The shop that sells the game may hold parts of it back: see <see cref="ConfigMgr.GetDesignMode"/>.</summary>
    public bool IsIOS { get; set; }
}
