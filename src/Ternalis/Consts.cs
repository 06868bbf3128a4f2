namespace Ternalis;

public static class Consts
{
    public const int LAYER_UI = 5;
    public const int LAYER_ITEMS = 8; // toys on the board; the only layer that can be picked
    public const int LAYER_MOVE = 9; // toys flying to the slot row or lying in it
    public const int LAYER_Backing = 13; // new toys, and toys returned from the slot row
    public const int LAYER_Additional = 20, LAYER_Model = 21; // objects with a soft glow, and with a sharp outline

    public const string Tag_PropCube = "PropCube";
    public const string Tag_Collect = "Collect";
    public const string Tag_MainCamera = "Tag1";

    public const int SignLevel = 15; // the first with daily gifts
    public const int FestivalLevel = 12; // the first with the festival, since new players have enough to discover before

    public const string Spring_Activity_Model_Name = "banger";

    // Seconds: at the start, the reduction with each combo, and the minimum.
    public static double COMBO_INIT_DURTION { get => Settings.COMBO_DURATION[0]; set => Settings.COMBO_DURATION[0] = value; }
    public static double COMBO_REDUCE_DURTION { get => Settings.COMBO_DURATION[1]; set => Settings.COMBO_DURATION[1] = value; }
    public static double COMBO_MIN_DURTION { get => Settings.COMBO_DURATION[2]; set => Settings.COMBO_DURATION[2] = value; }

    public static int COMBO_MAX_COUNT { get => Settings.MAX_COMBO; set => Settings.MAX_COMBO = value; }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;
}
