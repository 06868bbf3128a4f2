namespace Ternalis.UI;

/// <summary>From which level on the player has a helper.</summary>
internal static class Unlocking
{
    public static int LevelOf(PropType prop) => Player.getPropConfig((int)prop)?.unlockedLevel ?? 0;

    /// <summary>A subscription opens all of them, except in the first level.</summary>
    public static bool IsOpen(PropType prop) =>
        Player.CurLevel >= LevelOf(prop) || Player.CurLevel != 1 && (Player.UnLockAllProp || !Player.GetDesignMode());
}
