using Brevonet;
using Ternalis.Desktop.Accounts;
using Ternalis.Desktop.Ads;
using Ternalis.Desktop.Analytics;
using Ternalis.Desktop.Machine;
using Ternalis.Desktop.Player;
using Ternalis.Desktop.Servers;
using Ternalis.Desktop.Shop;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop;

/// <summary>The desktop's replacements for the services of a phone. Nothing leaves the computer unless the settings name a server.</summary>
public static class DesktopServices
{
    public static void Start() // call it in the first frame, before the game starts
    {
        var settings = Settings.Read();
        var installation = new Installation();
        var hosts = new ServerHosts(settings);
        var (accounts, orders) = (new AccountBook(), new OrderBook());
        AppSetting.DomainTableUrl = settings.DomainTable.Length > 0 ? settings.DomainTable : ServerHosts.FileName;
        MachineAnswers.Add(installation, settings);
        ToolAnswers.Add(settings, hosts);
        AccountAnswers.Add(accounts);
        RequestAnswers.Add();
        var events = new EventFile(installation);
        AnalyticsAnswers.Add(events);
        PlayerAnswers.Add(installation, events);
        AdsAnswers.Add(installation, settings);
        ShopAnswers.Add(orders);
        hosts.Open(settings);
        // Leaving a game removes all listeners, so every start adds them again.
        Answer("engineGameStart", () =>
        {
            AdsAnswers.TellReady();
            FrameMessages.LoggedOut.Listen(accounts.ForgetDeleted);
            LevelMessages.Won.Listen(orders.Earn);
        });
    }
}
