namespace Ternalis.UI;

internal static class Unlocking
{
    public static int LevelOf(PropType prop) => Player.getPropConfig((int)prop)?.unlockedLevel ?? 0;

    // The pass unlocks all helpers, except in the first level.
    public static bool IsOpen(PropType prop) =>
        Player.CurLevel >= LevelOf(prop) || Player.CurLevel != 1 && (Player.UnLockAllProp || !Player.GetDesignMode());
}
