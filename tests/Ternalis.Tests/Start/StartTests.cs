/*
 * Boots the game, often twice, and checks what the player has afterwards. The first boot sets up
 * progress, game.Restart boots again over the saved data, and its between callback runs in the
 * gap, where files can be locked or released. Boot callbacks answer the Android calls that the
 * start makes.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Ternalis.Tests.Match;
using Ternalis.Tests.Windows;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.Tests.Start;

public sealed class StartTests
{
    [Fact]
    public void A_new_player_starts_in_the_first_level()
    {
        using var game = new Game();

        // The play window can already exist behind the loading window, so both conditions are
        // needed.
        Game.Until(() => Game.Window<GamePlayUI>() is not null && Game.Window<LodingUI>() is null);

        Assert.Equal(GameState.Gaming, Game.Control.GameState);
        Assert.Equal((1, 100, 5), (Game.Player.CurLevel, Game.Player.Coins, Game.Player.HpValue));
        Assert.Equal(Enumerable.Repeat(3, 7), Enumerable.Range(3001, 7).Select(Game.Player.GetPropCount));
    }

    // The loading screen opens after 0.8 seconds, possibly in the moment in which the first screen is ready.
    [Fact]
    public void A_start_of_any_length_ends_without_the_loading_screen()
    {
        using var game = new Game();
        // Waits 0 to 39 frames, at most 0.65 seconds, and then takes one step of a whole second,
        // so that the 0.8 seconds are meant to run out inside that single step at ever different
        // moments of the start.
        for (var frames = 0; frames < 40; frames++)
        {
            Game.Until(() => MineGameMain.EnterGame);
            GameFrameEntry.StartGame("Ternalis", "");
            // EnterGame is still true from the run before. Waiting for it to turn false keeps the
            // next wait from being met by that old run.
            Game.Until(() => !MineGameMain.EnterGame && GameFrameEntry.HaveModule<UIModule>() is not null);
            App.Advance(frames / 60.0);
            App.Step(1);

            Game.Until(() => MineGameMain.EnterGame && Game.Window<GamePlayUI>()?.Await().IsCompleted == true);
            App.Advance(1);
            Assert.True(Game.Window<LodingUI>() is null, $"{frames}");
        }
    }

    [Fact]
    public void A_restart_keeps_all_progress()
    {
        using var game = Game.InLevel(1);
        Game.Control.OnGameSuccess();
        Game.Player.UseProp((int)PropType.NOTICE);
        App.Step();

        game.Restart();

        Game.Until(() => Game.Window<MainMenuUI>() is not null && Game.Window<LodingUI>() is null);
        // A new player has level 1, 100 coins, 5 lives and 3 of each helper. The win adds a level
        // and 20 coins, and the used NOTICE leaves 2.
        Assert.Equal((2, 120, 5, 2), (Game.Player.CurLevel, Game.Player.Coins, Game.Player.HpValue, Game.Player.GetPropCount(PropType.NOTICE)));
        Assert.Equal((1, 3), (Activities.LevelCount, Activities.StarCount));
    }

    [Fact]
    public void Closing_the_program_during_a_level_costs_one_life_and_nothing_else()
    {
        using var game = Board.Open(6);
        Board.Pick("AB");
        Game.Control.Pause("a window");
        // The assignment inside the tuple sets the streak to 2 and records it at once. The lives
        // are read with the level already running, so equal lives after the restart mean that no
        // further one is taken.
        var (coins, lives, streak) = (Game.Player.Coins, Game.Player.HpValue, Game.Player.MagicBoxLevel = 2);

        AutoSave.SaveAll();
        game.Restart();
        Screen.Tap<MainMenuUI>("BtnStart");
        Screen.WaitFor<GameReadyUI>();

        Assert.Equal((6, coins, lives, streak), (Game.Player.CurLevel, Game.Player.Coins, Game.Player.HpValue, Game.Player.MagicBoxLevel));
    }

    [Fact]
    public void Players_of_older_versions_are_in_no_test_group()
    {
        var told = 0;
        using var game = new Game(boot: () =>
        {
            AndroidClass.Answer("isInstallVersion", () => false);
            AndroidClass.Answer("setAppChannelId", (int id) => { told = id; });
        });

        Assert.Equal((int)ABChannelType.NOAB, told);
    }

    [Fact]
    public void Locked_progress_is_reported_and_not_lost()
    {
        using var game = Game.InLevel(7);
        AutoSave.SaveAll();
        // The progress file and its .bak copy are both locked, since either could otherwise supply
        // the progress. The streams stay in held because the lock lasts only while they are open.
        var file = LocalFileCrypt.DataFile(nameof(GameModel), perUser: true);
        List<FileStream> held = [];

        game.Restart(between: () => held.AddRange(new[] { file, $"{file}.bak" }.Select(path => new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None))));
        App.Advance(2);
        Assert.Contains(Screen.Words("Start.Unread"), Pilot.Texts());
        game.TakeErrors();

        // The files are released before the game boots again. Level 7 can only come back if the
        // start with locked files hasn't written a fresh player over them.
        game.Restart(between: () => held.ForEach(stream => stream.Dispose()));
        Assert.Equal(7, Game.Player.CurLevel);
    }

    /// <summary>
    /// The first text isn't JSON, the second is JSON with a word where a number belongs. Both must
    /// survive unchanged under the name with _unreadable while the player begins at level 1.
    /// </summary>
    [Theory]
    [InlineData("no progress at all")]
    [InlineData("{\"CurLevel\":\"seven\"}")]
    public void Progress_that_cant_be_read_is_kept_beside_a_fresh_start(string text)
    {
        using var game = Game.InLevel(1);
        LocalFileCrypt.SaveDataFile(nameof(GameModel), text, perUser: true);

        game.Restart();

        Assert.Equal(1, Game.Player.CurLevel);
        Assert.Equal(text, LocalFileCrypt.ReadDataFile($"{nameof(GameModel)}_unreadable", perUser: true));
    }
}
