namespace Ternalis;

/// <summary>Layers, tags and the combo's times.</summary>
public static class Consts
{
    public const int LAYER_UI = 5;

    /// <summary>Objects on the board: the only ones that can be picked.</summary>
    public const int LAYER_ITEMS = 8;

    /// <summary>Objects on their way to the slot row, and in it.</summary>
    public const int LAYER_MOVE = 9;

    /// <summary>Objects that have just been made or come back from the row.</summary>
    public const int LAYER_Backing = 13;

    /// <summary>Figures with a soft outline, and those with a firm one.</summary>
    public const int LAYER_Additional = 20, LAYER_Model = 21;

    public const string Tag_PropCube = "PropCube";
    public const string Tag_Collect = "Collect";
    public const string Tag_MainCamera = "Tag1";

    /// <summary>Signing in every day starts here.</summary>
    public const int SignLevel = 15;

    /// <summary>Before it players have enough to discover.</summary>
    public const int FestivalLevel = 12;

    public const string Spring_Activity_Model_Name = "banger";

    /// <summary>Seconds that the combo bar lasts at first, what every combo takes off, and the least. They are those of the settings.</summary>
    public static double COMBO_INIT_DURTION { get => Settings.COMBO_DURATION[0]; set => Settings.COMBO_DURATION[0] = value; }
    public static double COMBO_REDUCE_DURTION { get => Settings.COMBO_DURATION[1]; set => Settings.COMBO_DURATION[1] = value; }
    public static double COMBO_MIN_DURTION { get => Settings.COMBO_DURATION[2]; set => Settings.COMBO_DURATION[2] = value; }

    public static int COMBO_MAX_COUNT { get => Settings.MAX_COMBO; set => Settings.MAX_COMBO = value; }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;
}
