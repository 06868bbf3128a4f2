/*
 * Registers the answers about the device, the clock, the network, the policy pages and the game
 * packs. Most lambdas read their value at the time of the call, so a change in the settings or the
 * clock shows at once. Those that open a screen start its task and hand it to Watch without
 * waiting for the player. The two pack answers share a set of delivered names that lives as long
 * as the registered lambdas.
 */
using Diorama;
using Diorama.Motion;
using Diorama.Storage;
using Ternalis.Desktop.Screens;
using Ternalis.Desktop.Servers;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Machine;

internal static class ToolAnswers
{
    private const float DeliveryTime = 2;
    /// <summary>
    /// Eight hours in milliseconds, 28,800,000, the same unit as the Unix time it is added to.
    /// </summary>
    private const long ServerZone = 8 * 60 * 60 * 1000;

    public static void Add(Settings settings, ServerHosts hosts)
    {
        Answer("showToast", (string msg) => DeviceToast.Show(msg));
        Answer("showExitDialog", () => QuitBox.Open().Watch());
        Answer("openUrl", (string url) => { Device.OpenUrl(url); });
        Answer("copyMsgToClipboard", (string msg) => { Device.Clipboard = msg; });
        Answer("getClipboardMsg", () => Device.Clipboard);

        Answer("isShowPolicy", () => true);
        Answer("gotoPrivacyPolicyStatic", () => SystemScreen.Ask(new PolicyPage("privacy")).Watch());
        Answer("gotoTermsServiceStatic", () => SystemScreen.Ask(new PolicyPage("terms")).Watch());

        // The menu of games is a screen of this program. Games with other engines also return to it.
        Answer("getGameHomePageEngineStatic", () => 0);
        Answer("goUnionGameHomeStatic", () => GameMenu.Open().Watch());
        Answer("showUnionGameStatic", (int gameType, string gameName) => GameMenu.Open().Watch());

        Answer("isDebugVersion", () => settings.HasTools);
        Answer("isSupportLogStatic", () => settings.IsLogOn);
        // The cast drops the fraction: 12.9 is answered as 12.
        Answer("getDurationTimeStatic", () => (int)Clock.AlwaysNow);
        Answer("getServerTimeStatic", () => Clock.Wall.ToUnixTimeMilliseconds());
        // The sum is no longer a true Unix time. Read as UTC, it shows the wall clock of UTC+8: 0
        // becomes 28,800,000, which reads as 08:00.
        Answer("getServerTimeByServerTimeZoneStatic", () => Clock.Wall.ToUnixTimeMilliseconds() + ServerZone);
        Answer("getNetworkingStateStatic", static () => ServerHosts.HasNetwork ? 1 : 0);
        Answer("getNetworkTypeStatic", () => "wifi");
        Answer("getGameBizDomainStatic", (string gamename, string businessName) => hosts.HostOf(gamename, businessName));
        Answer("getGameBizIpStatic", (string gamename, string businessName) => "127.0.0.1");
        // The packs of the running game are in the program's folder. Others are "downloaded" on request.
        var delivered = new HashSet<string>();
        // An empty path means that the pack has not been delivered. Delivered packs and the
        // running game's own pack share the content folder.
        Answer("getGoogleAssetPath", (string moduleName) => delivered.Contains(moduleName) || moduleName == Brevonet.AppSetting.MineGameName ? Folders.Content : "");
        // Only the name is recorded, after the delay; until then getGoogleAssetPath still answers
        // with an empty path. Asking twice does no harm, since the set ignores duplicates.
        Answer("downloadGoogleAsset", (string moduleName) => { new Timeline().CallAt(DeliveryTime, () => delivered.Add(moduleName)); });
        // 0 would show a button that is useless here.
        Answer("getGameBanHaoType", () => 1);
    }
}
