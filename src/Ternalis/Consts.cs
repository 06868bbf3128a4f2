namespace Ternalis;

public static class Consts
{
    public const int LAYER_UI = 5;

    /// <summary>Toys on the board. Only this layer can be picked.</summary>
    public const int LAYER_ITEMS = 8;

    /// <summary>Toys flying to the slot row or lying in it.</summary>
    public const int LAYER_MOVE = 9;

    /// <summary>New toys, and toys returned from the slot row.</summary>
    public const int LAYER_Backing = 13;

    /// <summary>Objects with a soft glow, and objects with a sharp outline.</summary>
    public const int LAYER_Additional = 20, LAYER_Model = 21;

    public const string Tag_PropCube = "PropCube";
    public const string Tag_Collect = "Collect";
    public const string Tag_MainCamera = "Tag1";

    /// <summary>First level with daily gifts.</summary>
    public const int SignLevel = 15;

    /// <summary>First level with the festival. New players have enough to discover before that.</summary>
    public const int FestivalLevel = 12;

    public const string Spring_Activity_Model_Name = "banger";

    /// <summary>Seconds for a combo: at the start, the reduction with each combo, and the minimum. Stored in the settings.</summary>
    public static double COMBO_INIT_DURTION { get => Settings.COMBO_DURATION[0]; set => Settings.COMBO_DURATION[0] = value; }
    public static double COMBO_REDUCE_DURTION { get => Settings.COMBO_DURATION[1]; set => Settings.COMBO_DURATION[1] = value; }
    public static double COMBO_MIN_DURTION { get => Settings.COMBO_DURATION[2]; set => Settings.COMBO_DURATION[2] = value; }

    public static int COMBO_MAX_COUNT { get => Settings.MAX_COMBO; set => Settings.MAX_COMBO = value; }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;
}
