/*
 * Holds compile-time constants shared across the game; UserDataPrefs appends UserDataFileName to
 * the user data path to find the player's file.
 */
namespace Brevonet;

public static class GameConst
{
    public const string UserDataFileName = "UserData.txt";
    public const string MineGameMainScene = "MineGameMain";
    public const int ReportIntervalTimes = 30;
    public const string KeywordEncryption = "buildpackege";
    public const string GameInfoFileName = "GADConfig";
    public const string GPGameAssetsPackName = "_AssetPack";
}
