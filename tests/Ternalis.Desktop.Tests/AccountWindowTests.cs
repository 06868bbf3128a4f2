/*
 * Plays through signing in, signing out and deleting accounts, and checks what is left for the
 * same or the next player. Tests with DesktopGame tap visible buttons and wait for windows, while
 * those with LoginGame set the account and the state of the network, and may click hidden buttons
 * directly. Progress, windows and login state are reached through global objects, so a game must
 * be created first in each test and disposed at its end. Kill, Restart and SwitchTo are used to
 * see what outlives a session or a change of player.
 */
using System.Text;
using Brevonet;
using CommonGameModule.Login;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Desktop.Tests;

/// <summary>Account management with the buttons that players see.</summary>
public sealed class AccountWindowTests
{
    /// <summary>
    /// Looked up at each use, so that no test keeps a model from before a restart.
    /// </summary>
    private static GameModel Player => Models.Get<GameModel>();

    [Fact]
    public void A_player_signs_in_under_a_name_and_out_only_after_all_questions()
    {
        using var game = new DesktopGame();
        LoginGame.GoHome();
        // A level other than 1, to show that signing in keeps progress and deleting the account
        // resets it.
        Player.CurLevel = 9;
        OpenSettings();
        Tap("FaceBook");
        DesktopGame.Until(() => Find("BtnSignIn") is not null);
        App.Advance(0.1);
        Pilot.Type("Mia {42}"); // the field is ready for the first player
        App.Step();
        Tap("BtnSignIn");
        DesktopGame.Until(() => LoginGame.Login.IsSucssLogin);
        DesktopGame.Until(() => Window is null);
        // The braces typed above are gone from the name, while the level is kept.
        Assert.Equal(("Mia 42", AccountType.Account, 9), (LoginControl.I.PlayerName, ILoginProcedure.accountType, Player.CurLevel));

        OpenSettings();
        Tap("BtnDelete");
        DesktopGame.Until(() => Stage.First<LoginOutUI>() is not null);
        Tap("ToggleChoise");
        LoginGame.Login.LoginInvalid(); // the game logs him in again while he reads
        // With the 0.6 seconds that Tap adds, 14.1 have passed since the toggle and the button
        // must still be hidden; at 15.6 it must be there. The login in between must not upset
        // this.
        App.Advance(13.5);
        Assert.False(Find("BtnLogout")!.IsActiveInTree);
        App.Advance(1.5);
        Tap("BtnLogout");
        Tap("BtnConfirmPanel1True");
        Tap("BtnConfirmPanel2Logout");
        DesktopGame.Until(() => Find("BtnQuitGame")?.IsActiveInTree == true);

        // The restart shows that the deletion was stored and not only applied in memory. The name
        // must be gone from the file as well.
        game.Restart();
        Assert.Equal((1, "", false), (Player.CurLevel, GlobalData.LoginUserID, LoginControl.I.IsBindAccount()));
        Assert.DoesNotContain("Mia", File.ReadAllText(game["Services/accounts.json"]));
    }

    // He has tried to sign in there, but the network comes later.
    [Fact]
    public void The_settings_stay_open_when_the_game_logs_the_player_in()
    {
        using var game = new LoginGame { Account = 1 };
        LoginGame.LogIn();
        // The network is cut before the restart, so the tap on the login button can't succeed at
        // once. The login follows without another tap when the line is good again.
        game.Line = Line.NoNetwork;
        game.Kill();
        OpenSettings();
        Tap("FaceBook");
        game.Line = Line.Good;
        App.AdvanceUntil(static () => LoginGame.Login.IsSucssLogin, 90);
        App.Advance(1);
        // The window must still exist, and it must have changed to the page of a signed-in player.
        Assert.Equal(("own", "idle"), (Window?.sceneObject.State("Account")!.Page, Window?.sceneObject.State("Login")!.Page));
    }

    /// <param name="state">The server's answer; null: no answer.</param>
    [Theory]
    [InlineData(null)]
    [InlineData(-1)]
    [InlineData(5)]
    public void An_account_that_can_not_be_deleted_stays(int? state)
    {
        using var game = new LoginGame { Account = 1 };
        LoginGame.Play(3);
        LoginGame.LogIn();
        var played = LoginGame.Progress;
        // The server stays silent, so that the outcome depends only on the answer sent below or on
        // the time running out.
        game.Line = Line.Silent;
        LoginGame.Login.LogOut(new ResourceCollection { LoginoutUIV = "ui/brevonet/logoutuiv" });
        App.Advance(0.1);
        // Find also returns inactive nodes, so the last question can be answered without passing
        // the earlier ones.
        Find<Button>("BtnConfirmPanel2Logout")!.Click();
        // An answer is handed straight to the game as a message. Without one, 32 seconds must be
        // enough for the window to give up.
        if (state is { } answered)
            MsgDispatcher.SendMessage(GlobalEventType.ReceiveLoginOut, answered);
        else
            App.Advance(32);
        App.Advance(0.1);
        Assert.True(Find("BtnLogoutFailClose")!.IsActiveInTree);
        // Progress and account are compared after a kill, so a deletion that was already stored
        // would show up.
        game.Kill();
        Assert.Equal((played, true), (LoginGame.Progress, LoginControl.I.IsBindAccount()));
    }

    // A window from another build may lack elements that the game added, and wide screens have their own window.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_window_that_a_build_brings_begins_with_its_notice_each_time(bool isPortrait)
    {
        using var game = new LoginGame { Account = 1 };
        LoginGame.LogIn();
        AppSetting.IsPortrait = isPortrait;
        // Holds the panels and buttons by name only, and deliberately no TipsgGroup, which tells
        // this window from the wide one.
        var parts = string.Concat(new[] { "LogoutProtocolPanel", "confirmPanel1", "confirmPanel2", "LogoutSuc", "LogoutFail", "LoginUIRoot", "LogoutTimer" }.Select(static name => $"<box name=\"{name}\"/>")
            .Concat(new[] { "BtnLogout", "BtnQuitGame", "BtnConfirmPanel1True", "BtnConfirmPanel2Logout", "BtnCancel", "BtnConfirmPanel1Cancel", "BtnConfirmPanel2Cancel", "BtnLogoutFailClose", "Btnyszc" }.Select(static name => $"<button name=\"{name}\"/>")));
        Assets.AddFiles(new Dictionary<string, Func<byte[]>> { ["ui/own.xml"] = () => Encoding.UTF8.GetBytes($"<ui>{parts}<toggle name=\"ToggleChoise\"/><text name=\"LogoutTimerText\"/></ui>") });

        // The first round leaves the window on its second question; the second round must begin
        // with the notice again.
        for (var i = 0; i < 2; i++)
        {
            LoginGame.Login.LogOut(new ResourceCollection { LoginoutUIV = "ui/own" });
            App.Advance(0.1);
            Assert.Equal((true, false), (Find("LogoutProtocolPanel")!.IsActiveInTree, Find("confirmPanel2")!.IsActiveInTree));
            // In portrait the build's own window is used, which has no such node. In landscape the
            // node exists, so another window was opened.
            Assert.Equal(isPortrait, Find("TipsgGroup") is null);
            Assert.NotEmpty(Find("LoginUIRoot")!.Children); // the cover for the time of the request
            Find<Button>("BtnConfirmPanel1True")!.Click();
            Assert.True(Find("confirmPanel2")!.IsActiveInTree);
            Find<Button>("BtnConfirmPanel2Cancel")!.Click();
        }
    }

    // The window for deleting an account must not affect the next account.
    [Fact]
    public void An_open_window_cannot_delete_the_account_of_the_next_player()
    {
        using var game = new LoginGame { Account = 1 };
        LoginGame.LogIn();
        LoginGame.Login.LogOut();
        // The window opened for account 1 stays open while account 2 comes in. Its last button
        // must then end in the failure panel, with account 2 still bound.
        Assert.True(game.SwitchTo(2));
        Find<Button>("BtnConfirmPanel2Logout")!.Click();
        App.Advance(1);
        Assert.Equal((true, true), (Find("BtnLogoutFailClose")!.IsActiveInTree, LoginControl.I.IsBindAccount()));
    }

    // The window may have given up waiting before the server answers.
    [Fact]
    public void Players_can_sign_in_again_after_deleting_their_account()
    {
        using var game = new LoginGame { Account = 1 };
        LoginGame.LogIn();
        // Sends the request without any window, as if the answer came after the window had closed.
        game.Ask(() => HttpManager.Instance.Send(HttpProtocolType.LoginOut, new LoginOutData { userId = "1" }));
        Assert.False(LoginControl.I.IsBindAccount());
        Assert.True(LoginGame.LogIn());
    }

    [Fact]
    public void The_account_window_reports_the_player_s_decision()
    {
        using var game = new LoginGame { Account = 3 };
        LoginGame.GoHome();
        // Counts the callbacks: closing the window and signing in through it must each report
        // once.
        var closed = 0;
        GameRegisterUI.Open(() => closed++);
        App.Advance(1);
        Tap("BtnClose");
        DesktopGame.Until(() => closed == 1);

        GameRegisterUI.Open(() => closed++);
        App.Advance(1);
        Tap("Facebook");
        DesktopGame.Until(() => closed == 2);
        Assert.True(LoginGame.Login.IsSucssLogin);
    }

    // Closed pages stay in memory with their old content.
    [Fact]
    public void The_pages_show_what_the_next_player_has()
    {
        using var game = new LoginGame { Account = 1 };
        // Gives account 1 a value for each thing that the shop shows: 777 coins on top of the
        // initial 100 make 877, a card count lights the album's mark, and the purchase starts the
        // pass.
        Player.CurLevel = 40;
        Player.CoinChange(true, 777);
        Cards.SystemList[0].cardList[0].num = 7;
        Models.Get<PurchaseModel>().SetIAppShopDatas("VEMORA.month", TimeUtil.severTime);
        LoginGame.LogIn();
        // Looking at the shop before the switch is needed, since only a page that was already
        // built can show old content.
        Assert.Equal(("877", true, "running"), SeeShop());
        Assert.True(game.SwitchTo(2));
        Assert.Equal(("100", false, "offered"), SeeShop());
        Assert.Equal(100, Player.Coins);

        static (string Coins, bool HasRewards, string Pass) SeeShop()
        {
            App.Advance(1);
            HomeMessages.ChoosePage.Send("ShopUI");
            App.Advance(2);
            var shop = GameFrameEntry.GetModule<UIModule>().GetUI<Ternalis.UI.MainMenu.ShopUI>()!;
            return (shop.sceneObject.Named<UiNode>("Coins")!.Named<Label>("Count")!.Text, Find("AlbumRedNum")!.IsActiveInTree, shop.sceneObject.State("Pass")!.Page);
        }
    }

    [Fact]
    public void Helpers_that_one_player_has_chosen_are_not_used_up_by_the_next()
    {
        using var game = new LoginGame { Account = 1 };
        LoginGame.LogIn();
        // One flag lives in GameControl and the other in the player's model, so the switch has to
        // clear both.
        GameControl.I.IsUseGameStarThunder = Player.USE_CLOCK = true;
        Assert.True(game.SwitchTo(2));
        Assert.Equal((false, false), (GameControl.I.IsUseGameStarThunder, Player.USE_CLOCK));
    }

    /// <summary>
    /// Null while the settings aren't open; the tests wait for that to see the window close.
    /// </summary>
    private static SettingUI? Window => GameFrameEntry.GetModule<UIModule>().GetUI<SettingUI>();

    private static void OpenSettings()
    {
        GameFrameEntry.GetModule<UIModule>().Show<SettingUI>();
        App.Advance(1);
    }

    private static UiNode? Find(string name) => Find<UiNode>(name);

    /// <summary>
    /// Null if there is no such node or it has another type. Inactive nodes are found too, so a
    /// result doesn't prove that a player sees it; tests check IsActiveInTree for that.
    /// </summary>
    private static T? Find<T>(string name) where T : UiNode => Stage.Find(name, inactive: true) as T;

    private static void Tap(string name)
    {
        var node = Find(name)!;
        // Windows may still be moving or covered, so the tap waits until Pilot has no objection.
        DesktopGame.Until(() => Pilot.WhyNotTappable(node) is null);
        Pilot.Tap(node);
        App.Advance(0.6); // some buttons follow at the same place, and ignore a double click
    }
}
