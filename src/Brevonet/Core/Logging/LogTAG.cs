/*
 * Gives each log category its own bit, so that sets can be combined and tested as masks. CLog
 * subtracts one from AssetBundlesDetailed to get its default set, so the tags below it start
 * active.
 */
namespace Brevonet;

[Flags]
public enum LogTAG
{
    AssetBundles = 1 << 0,
    Audio = 1 << 1,
    Config = 1 << 2,
    GameModel = 1 << 3,
    Download = 1 << 4,
    Effect = 1 << 5,
    Fsm = 1 << 6,
    Lang = 1 << 7,
    NetWork = 1 << 8,
    Time = 1 << 9,
    UI = 1 << 10,
    Report = 1 << 11,
    IAP = 1 << 12,
    Login = 1 << 13,
    Patch = 1 << 14,
    SDK = 1 << 15,
    Ads = 1 << 16,
    GFDefault = 1 << 17,
    GameTAG1 = 1 << 18,
    GameTAG2 = 1 << 19,
    GameTAG3 = 1 << 20,
    GameTAG4 = 1 << 21,
    GameTAG5 = 1 << 22,
    GameTAG6 = 1 << 23,
    AssetBundlesDetailed = 1 << 24,
}
