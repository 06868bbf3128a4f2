/*
 * Runs the window that trades the festival currency for offers and also lists rows that award this
 * currency. OnInitialized loads the rows, wires buttons and messages, fills both lists and starts
 * Tick. A finished video gives its award and sends VideoWatched, which shares its game event with
 * Exchanged, so OnExchangeProp refreshes the currency label in both cases. Dispose undoes the one
 * subscription made on another window's button.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>The festival's shop, where firecrackers are exchanged for gifts.</summary>
public sealed class ExchangeUI : BaseUI
{
    private const int PageSize = 6;
    private const float GrowTime = 0.24f;
    private const float Pause = 0.03f;

    private List<ExchangeConfig> _offers = [];
    private ExchangeConfig? _video;
    /// <summary>
    /// Number of offers already added to the list, which is also how many the next page skips.
    /// </summary>
    private int _shown;
    private UiNode? _home;

    private static ExchangeConfigManager Table => ExchangeConfigManager.Instance;

    private static ActivityConfig? Festival => ActivityConfigManager.Instance.Festival;

    public static ExchangeUI Open() => Show<ExchangeUI>([]);

    public override void OnInitialized()
    {
        // The order is fixed once, with ties broken by ID, so that paging by _shown neither
        // repeats nor drops an offer.
        _offers = [.. Table.GetExchangeListByCostProp(GameHelper.FestivalProp, ExchangeChannel.Currency).OrderBy(row => row.ExchangeProductSort).ThenBy(row => row.ExchangeID)];
        _video = Table.GetExchangeListByAwardProp(GameHelper.FestivalProp, ExchangeChannel.Video).FirstOrDefault();
        Get("Coins").Add(new CoinCounter { IsOfPage = true });
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("BtnActivityDescribe").AddClick(() => ContentDescribeUI.Open(Texts.Get(Festival!.ActivityDescribe)));
        // Without a festival or with an empty description the button is hidden, since its handler
        // needs a festival row to read.
        Get("BtnActivityDescribe").Active = Festival is { ActivityDescribe.Length: > 0 };
        Get<Button>("BtnMoreExchange").AddClick(ShowNextPage);
        OfferVideo();

        Listen(FestivalMessages.Exchanged, OnExchangeProp);
        Listen(FestivalMessages.Used, CloseSelf);
        // The shop covers the home page, so the "Home" tab has to close it.
        if (Windows.GetUI<TagUI>() is { } tabs)
            _home = tabs.Get("BtnHome");
        _home?.Clicked += CloseSelf;
        RefreshCurrencyCount();
        ShowNextPage();
        foreach (var row in Table.GetExchangeListByAwardProp(GameHelper.FestivalProp, ExchangeChannel.Currency))
            AddRow(row, "FirecrackersList");
        ShowTimeLeft();
        EverySecond(Tick, useTimeScale: true);
    }

    public override void Dispose()
    {
        // The button belongs to TagUI, so without this it would go on calling the closed shop.
        _home?.Clicked -= CloseSelf;
        base.Dispose();
    }

    private void OfferVideo()
    {
        Get<UIVideoBtn>("BtnVideo").AddVideoPlayCallBack(OnVideoFinished);
        Get("BtnVideo").Active = _video is not null;
        Get<Label>("TxtVideo").Text = $"+{_video?.AwardPropCount}";
    }

    private void OnVideoFinished(bool finished)
    {
        CLog.Log(finished ? "视频播放完成" : "视频播放未完成，什么也没有发生");
        if (!finished || _video is null)
            return;
        // The award comes before the message, so that the refreshed label already counts it.
        _video.Award.Give();
        FestivalMessages.VideoWatched.Send();
    }

    private bool ShowTimeLeft() // false if the festival is over
    {
        // Without a festival the default tuple is (false, null), which reads as over with an empty
        // countdown, and the next Tick closes the shop.
        var (isInside, left) = Festival is { } festival ? TimeUtil.CheckCurrentTimeInTimeArea(festival.StartTimeStamp, festival.EndTimeStamp) : default;
        Get<Label>("ActivityCountdown").Text = left ?? "";
        return isInside;
    }

    // Closes the shop when the festival ends or the player changes to another tab.
    private void Tick()
    {
        // If no TagUI exists, the second test doesn't match and the shop stays open.
        if (!ShowTimeLeft())
            Get<Button>("BtnClose").Click();
        else if (Windows.GetUI<TagUI>() is { IsAtHome: false })
            CloseSelf();
    }

    private void OnExchangeProp(ExchangeConfig? row)
    {
        RefreshCurrencyCount();
        if (row is not null)
            UsePropUI.Open(row);
    }

    private void RefreshCurrencyCount() => Get<Label>("FirecrackersCount").Text = $"{Player.GetPropCount(GameHelper.FestivalProp)}";

    private void ShowNextPage()
    {
        foreach (var (place, row) in _offers.Skip(_shown).Take(PageSize).Index())
        {
            var item = AddRow(row, "ExchangeList").sceneObject;
            // The first page appears at once. On later pages each item starts 0.03 s after the one
            // before it, so the sixth starts after 0.15 s.
            if (_shown > 0)
                item.Scale(0.8f, GrowTime).From().After(place * Pause).With(Ease.OutCubic);
        }
        // With 8 offers, _shown goes from 6 to 8 and the button disappears after the second page.
        // With 6 or fewer, or none, it is hidden from the start.
        _shown = Math.Min(_shown + PageSize, _offers.Count);
        Get("BtnMoreExchange").Active = _shown < _offers.Count;
    }

    private ExchangePropItem AddRow(ExchangeConfig row, string list)
    {
        var item = new ExchangePropItem();
        item.Instantiate(Get("ExchangePropItem"), Get(list));
        item.setExchangeData(row);
        return item;
    }
}
