/*
 * Checks that a rewarded video pays exactly what its button announces, and nothing if it is broken
 * off. The entries of Offers open a window and return its button with the expected gain; the test
 * looks one up by name, taps the button twice and compares the gains. The faked Android calls read
 * isWatched when the video ends, so the same button is tried first with a failed and then with a
 * completed video.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;
using ShopUI = Ternalis.UI.MainMenu.ShopUI;

namespace Ternalis.Tests.Offers;

public sealed class VideoTests
{
    /// <summary>
    /// Lies within the festival, as firecrackers can only be exchanged while it runs.
    /// </summary>
    private static readonly DateTimeOffset DuringFestival = new(2027, 3, 12, 10, 0, 0, TimeSpan.Zero);

    // Each opens a window, and returns its video button and the reward.
    private static readonly Dictionary<string, Func<(UiNode Button, SortedDictionary<int, int> Gain)>> Offers = new()
    {
        ["a reward once more"] = () => (Screen.Open(CommonRewardUI.Open([new() { datas = [(int)PropType.Coin, 60] }])).Get("BtnAD"), Of((int)PropType.Coin, 60)),
        ["a helper"] = () => (Screen.Open(BuyPropUI.Open(PropType.Fan, inLevel: false)).Get("VideoGet"), Of((int)PropType.Fan, Game.Player.getPropConfig((int)PropType.Fan)!.wholesalePrice[0])),
        ["firecrackers"] = () => (Screen.Open(ExchangeUI.Open()).Get("BtnVideo"), Of(GameHelper.FestivalProp, Firecrackers)),
        ["coins in the shop"] = () =>
        {
            HomeMessages.ChoosePage.Send(nameof(ShopUI));
            return ((UiNode)Screen.Open(Screen.WaitFor<ShopUI>()).Get("Content").First<UIVideoBtn>()!.Node, Of((int)PropType.Coin, Game.Control.GetLookVideoGetCoin()));
        },
        ["the wheel's chest once more"] = () =>
        {
            // Opening the chest already pays its prizes. GainOf measures them, and the video must
            // pay the same once more, so button is assigned inside the measured action.
            UiNode button = null!;
            var prizes = Game.GainOf(() => button = Screen.Open(TurnTableBoxUI.Open()).Get("BtnVideo"));
            return (button, prizes);
        },
    };

    /// <summary>
    /// Read from the first exchange row that is paid by video, so a change in the table needs no
    /// change here.
    /// </summary>
    private static int Firecrackers => ExchangeConfigManager.Instance.GetExchangeListByAwardProp(GameHelper.FestivalProp, ExchangeChannel.Video)[0].AwardPropCount;

    /// <summary>
    /// The names are keys of Offers, because attributes can't hold delegates. A new entry there is
    /// tested only once its name is added here.
    /// </summary>
    [Theory]
    [InlineData("a reward once more")]
    [InlineData("a helper")]
    [InlineData("firecrackers")]
    [InlineData("coins in the shop")]
    [InlineData("the wheel's chest once more")]
    public void A_video_pays_what_its_button_promises_but_only_if_it_is_watched_to_its_end(string offer)
    {
        var isWatched = false;
        using var game = Game.AtHome(12, start: DuringFestival, boot: () =>
        {
            AndroidClass.Answer("isVideoReadyStatic", () => true);
            // A result of 0 reports a video watched to its end, 1 one that was broken off. The
            // string is built at each call and so follows isWatched.
            AndroidClass.Answer("showVideoStatic", (int flag) => SDKMessage.Send("afterVideo", $$"""{"result":"{{(isWatched ? 0 : 1)}}"}"""));
        });
        Screen.WaitFor<TagUI>();
        var (button, gain) = Offers[offer]();

        // A video that was broken off pays nothing and must leave the button usable, or the second
        // Watch would time out.
        Assert.Empty(Game.GainOf(Watch));
        isWatched = true;
        Assert.Equal(gain, Game.GainOf(Watch));

        void Watch()
        {
            // The button may still be covered or moving, so the tap waits up to five seconds for
            // it.
            Game.Until(() => Pilot.WhyNotTappable(button) is null, 5);
            Pilot.Tap(button);
            // The next video can be watched five seconds later.
            App.Advance(6);
        }
    }

    private static SortedDictionary<int, int> Of(int prop, int count) => new() { [prop] = count };
}
