/*
 * Plays seeded stories on a LoginGame and keeps its own books of what each user id has won and
 * bought. Do draws the actions, Own enters wins and orders, and MoveTo changes the computer. At
 * the end the line is good again and both accounts visit all used computers twice, and the second
 * round compares the game with the books.
 */
using Brevonet;
using Diorama;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

/// <summary>
/// Random stories of two players with three computers: they log in, play, buy, change accounts, kill the game and lose the network. In the
/// end, every computer must show the player's highest level and all his purchases.
/// </summary>
public sealed class LoginStoryTests : IDisposable
{
    private const int Stories = 8;
    private const int Steps = 25;
    private const int CoinsOfOrder = 500;

    private readonly LoginGame _game = new();
    private readonly List<string> _story = [];
    /// <summary>
    /// The highest level won and the number of orders, by user id.
    /// </summary>
    private readonly Dictionary<string, (int Level, int Orders)> _owned = [];
    private readonly HashSet<int> _computers = [0];
    /// <summary>
    /// Shared by all users, so no level is won twice: if one player wins level 2 and the other
    /// level 3, the next win is level 4, whoever gets it.
    /// </summary>
    private int _lastLevel = 1;
    private int _lastOrder;

    public static IEnumerable<TheoryDataRow<int>> Seeds => Enumerable.Range(1, Stories).Select(seed => new TheoryDataRow<int>(seed));

    private static GameModel Player => Models.Get<GameModel>();

    public void Dispose()
    {
        // The game is disposed even if an unexpected error makes TakeRefusals throw.
        using (_game)
            _game.TakeRefusals();
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void No_level_and_no_purchase_is_ever_lost(int seed)
    {
        var random = new Random(seed);
        // Wins add no coins in this test, so the orders can be counted from the gain: 1000 more
        // coins are two orders.
        var coins = Player.Coins;
        _game.Account = 1;
        LoginGame.LogIn();
        for (var i = 0; i < Steps; i++)
            Do(random.Next(10), random);

        _game.Line = Line.Good;
        // In the first round the computers upload what only they know.
        for (var round = 0; round < 2; round++)
        {
            // MoveTo adds nothing to the set here, as these computers are already in it. A real
            // change would end the enumeration with an exception.
            foreach (var (computer, account) in _computers.SelectMany(_ => Enumerable.Range(1, 2), (computer, account) => (computer, account)))
            {
                MoveTo(computer, TimeSpan.FromMinutes(2));
                LogIn(account);
                App.Advance(2);
                // A user without an entry must be in level 1 with no orders.
                if (round == 1)
                    Assert.True((Player.CurLevel, (Player.Coins - coins) / CoinsOfOrder) == _owned.GetValueOrDefault(GlobalData.LoginUserID, (1, 0)),
                        $"{computer} {account}: {Player.CurLevel} {Player.Coins}, {_owned.GetValueOrDefault(GlobalData.LoginUserID)}\n{string.Join('\n', _story)}");
            }
        }
    }

    private void Do(int what, Random random)
    {
        switch (what)
        {
            case 0 or 1:
                Note($"wins level {++_lastLevel}");
                Player.CurLevel = _lastLevel;
                // Entered before the next frame, while the id is still that of the winner.
                Own(GlobalData.LoginUserID, _lastLevel, orders: 0);
                break;
            case 2:
                Buy();
                break;
            case 3:
                _game.Line = (Line)random.Next((int)Line.NoNetwork + 1);
                Note($"line {_game.Line}");
                break;
            case 4:
                _game.Line = Line.Good;
                Note("line Good");
                break;
            case 5:
                Note("logs in");
                LoginGame.GoHome();
                LoginControl.I.CheckServerConnection(null);
                break;
            case 6:
                _game.Account = random.Next(1, 3);
                Note($"changes to account {_game.Account}");
                LoginControl.I.CutoverLogin();
                break;
            case 7 or 8:
                // The clock moves on by 0, 15 or 30 hours, so a new day may begin.
                MoveTo(random.Next(3), TimeSpan.FromHours(random.Next(3) * 15));
                break;
        }
        // Actions are saved in the next frame. Half of the time the next action follows quickly.
        App.Step();
        App.Step();
        // The wait is either below 0.1 seconds or 0 to 19 whole seconds.
        App.Advance(random.Next(2) == 0 ? random.NextDouble() / 10 : random.Next(20), 0.02);
    }

    private void Buy()
    {
        Note($"buys {++_lastOrder}");
        SDKMessage.Send("getFailedOrdersByPlatCallback", $$"""[{"orderNo":"{{_lastOrder}}","prodId":"VEMORA.coins1","platStatus":"1","clientStatus":"0"}]""");
        // The account may change in the same frame.
        var user = GlobalData.LoginUserID;
        // A change of accounts also ends the wait, because the order may then sit with the
        // previous user and not show up here.
        _game.Wait(() => HasOrder() || GlobalData.LoginUserID != user);
        // The order counts for whoever has it now, otherwise for the user from before the wait.
        // Level 1 never lowers the recorded level.
        Own(HasOrder() ? GlobalData.LoginUserID : user, level: 1, orders: 1);

        bool HasOrder() => Player.HasOrder($"{_lastOrder} VEMORA.coins1");
    }

    private void Own(string user, int level, int orders)
    {
        // A missing entry reads as (0, 0).
        var (oldLevel, oldOrders) = _owned.GetValueOrDefault(user);
        _owned[user] = (Math.Max(level, oldLevel), oldOrders + orders);
    }

    private void MoveTo(int computer, TimeSpan later)
    {
        Note($"goes to computer {computer} after {later}");
        _game.MoveTo(computer, later);
        // Progress made before the first login on a computer would belong to another player.
        if (!_computers.Add(computer))
            return;
        // The first login on a new computer needs a good line. The drawn state returns afterwards.
        var line = _game.Line;
        _game.Line = Line.Good;
        LoginGame.LogIn();
        _game.Line = line;
    }

    private void LogIn(int account)
    {
        _game.Account = account;
        LoginGame.GoHome();
        // A login may already be running since the start. Another is begun only if that one didn't
        // succeed, and the account is changed only if it ended in the wrong one.
        LoginGame.Finish();
        if (!LoginGame.Login.IsSucssLogin)
            LoginGame.LogIn();
        if (LoginGame.Login.SdkUser?.userId != $"{account}")
            _game.SwitchTo(account);
    }

    private void Note(string text) => _story.Add($"{text} ({GlobalData.LoginUserID}, {Player.CurLevel}, {Player.Coins})");
}
