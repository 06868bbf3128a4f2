/*
 * Looks for lost or mixed up progress by random actions on one LoginGame. The test draws 120
 * actions from a seeded generator, Do performs each one, and Look compares the current user's
 * progress with the last known one. Only Play may change progress, so a difference seen at another
 * time fails the test and prints the story so far.
 */
using Brevonet;
using Diorama;

namespace Ternalis.Desktop.Tests;

public sealed class LoginStormTests
{
    private const int Steps = 120;

    // The last known progress of each user. Null: unknown, since the account changed during play.
    private readonly Dictionary<string, (int, int, int)?> _last = [];
    private readonly List<string> _story = [];

    // Random logins, account changes, play, kills and connection failures. Every player must keep his progress.
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void No_player_loses_progress_whatever_happens(int seed)
    {
        var random = new Random(seed);
        using var game = new LoginGame();
        game.Account = random.Next(3);
        Look(hasPlayed: true);
        for (var i = 0; i < Steps; i++)
            Do(game, random);
        game.TakeRefusals();
    }

    private void Do(LoginGame game, Random random)
    {
        switch (random.Next(13))
        {
            case 0 or 1:
                _story.Add("kill");
                game.Kill();
                break;
            case 2 or 3:
                // Two times in three the line is good. Otherwise any of the eight states is drawn,
                // which may again be Good.
                game.Line = random.Next(3) == 0 ? (Line)random.Next((int)Line.NoNetwork + 1) : Line.Good;
                _story.Add($"{game.Line}");
                break;
            case 4 or 5:
                _story.Add("log in");
                LoginGame.GoHome();
                LoginControl.I.CheckServerConnection(null);
                break;
            case 6:
                game.Account = random.Next(1, 4);
                _story.Add($"switch to {game.Account}");
                LoginControl.I.CutoverLogin();
                break;
            case 7:
                _story.Add("play");
                Play(random);
                break;
            case 8:
                _story.Add("home");
                LoginGame.GoHome();
                break;
            default:
                // Spreads waits evenly over magnitudes from 0.1 to 40 seconds: a draw of 0.5 gives
                // 20 / 10 = 2 seconds.
                var seconds = Math.Pow(400, random.NextDouble()) / 10;
                _story.Add($"{seconds:0.0} s");
                for (var passed = 0.0; passed < seconds; passed += 0.05)
                {
                    App.Step(0.05);
                    Look(hasPlayed: false);
                }
                if (random.Next(3) == 0)
                    LoginGame.Login.AnswerBinding(random.Next(2) == 0);
                break;
        }
        Look(hasPlayed: false);
    }

    private void Play(Random random)
    {
        var user = GlobalData.LoginUserID;
        LoginGame.Play(random.Next(1, 4));
        // Play runs two frames, in which a login may change the user. How much the old one gained
        // is then unknown.
        if (user != GlobalData.LoginUserID)
            _last[user] = null;
        Look(hasPlayed: true);
    }

    private void Look(bool hasPlayed)
    {
        var user = GlobalData.LoginUserID;
        var now = LoginGame.Progress;
        // A new id takes over the existing progress or starts from zero.
        var isKnown = _last.TryGetValue(user, out var last);
        // A null entry passes both checks, since it counts as known but has nothing to compare.
        if (last is not null && !hasPlayed && last != now)
            Assert.Fail($"{last} became {now} after: {string.Join(", ", _story)}");
        // A new id may show level 1 or progress already recorded for some user. Anything else must
        // have been mixed up.
        if (!isKnown && !hasPlayed && !_last.ContainsValue(now) && now.Item1 > 1)
            Assert.Fail($"{now} came from nowhere after: {string.Join(", ", _story)}");
        _last[user] = now;
    }
}
