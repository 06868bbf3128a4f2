namespace Ternalis.UI;

internal static class Unlocking
{
    // Those that can be chosen before a level.
    public static bool HasStartProps => IsOpen(PropType.Thunder) || IsOpen(PropType.CLOCK);

    public static int LevelOf(PropType prop) => Player.getPropConfig((int)prop)?.unlockedLevel ?? 0;

    // The pass unlocks all helpers, except in the first level.
    public static bool IsOpen(PropType prop) =>
        Player.CurLevel >= LevelOf(prop) || Player.CurLevel != 1 && (Player.UnLockAllProp || !Player.GetDesignMode());
}
