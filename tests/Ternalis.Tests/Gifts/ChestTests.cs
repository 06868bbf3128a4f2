/*
 * Checks what chests and star boxes pay, by comparing coins and helpers before and after the
 * windows are used. Prizes are read from the player's data and from the coin text of the main
 * menu, which must agree once the animations have had time to end.
 */
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Gifts;

public sealed class ChestTests
{
    /// <summary>
    /// The helpers are 1 + 2 + 1 = 4 beside the 50 coins, so a watched video must give 8 and 100.
    /// </summary>
    [Theory]
    [InlineData("collectBtn", 1)]
    [InlineData("BtnVideo", 2)]
    public void A_chest_pays_all_its_prizes_once_and_twice_for_a_video(string button, int times)
    {
        using var game = Game.AtHome();
        Game.WatchVideos();
        var (coins, helpers) = (Game.Player.Coins, Game.Helpers);
        UITool.FOpenBoxUI([Prize(PropType.Coin, 50), Prize(PropType.NOTICE, 1), Prize(PropType.BACK, 2), Prize(PropType.Fan, 1)]);
        var element = Screen.WaitFor<CollecBoxUI>().sceneObject.Named<Button>(button)!;
        App.Advance(2);
        Pilot.Tap(element);
        // A second tap before any time passes must not pay again.
        Pilot.Tap(element);
        App.Advance(5);

        Assert.Equal((coins + 50 * times, helpers + 4 * times), (Game.Player.Coins, Game.Helpers));
        Assert.Equal($"{Game.Player.Coins:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
        // Works only if no window is left over the menu.
        Screen.Tap<MainMenuUI>("BtnSetting");
    }

    [Fact]
    public void Only_a_full_box_can_be_opened_and_it_pays_once()
    {
        using var game = Game.AtHome(12);
        var coins = Game.Player.Coins;
        OpenBoxUI.Open(isLevelBox: false);
        Screen.Tap<OpenBoxUI>("OpenBtn");
        App.Advance(1);
        Assert.Equal((coins, false), (Game.Player.Coins, Game.Window<CollecBoxUI>() is not null));

        // Adds exactly the stars the box needs; paying it out must bring the count back to 0.
        Activities.UpdateActivityDataOfLevelUp(stars: Activities.StarBox.Star);
        var prize = Activities.StarBox.Gift[0].datas[1];
        OpenBoxUI.Open(isLevelBox: false);
        Screen.Tap<OpenBoxUI>("OpenBtn");
        Screen.Tap<CollecBoxUI>("collectBtn");
        App.Advance(3);

        Assert.Equal((coins + prize, 0), (Game.Player.Coins, Activities.StarCount));
        Assert.Equal($"{Game.Player.Coins:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
    }

    private static PropData Prize(PropType prop, int count) => new() { PropId = (int)prop, Count = count };
}
