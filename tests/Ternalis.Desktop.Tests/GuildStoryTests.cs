/*
 * Plays 40 random steps per seed and compares the player's coins with what the server has
 * recorded. Each round picks a connection, lets Step choose a deed that fits the player's state,
 * and has ReadBooks collect new helps and foundations. Do sends the requests and follows up on
 * those without an answer. At the end the connection is good again, so that outstanding answers
 * can arrive before the sums are compared.
 */
using System.Text.Json;
using Diorama;

namespace Ternalis.Desktop.Tests;

/// <summary>Random player actions in a guild, while the connection fails in every way and the game is sometimes killed.</summary>
public class GuildStoryTests
{
    private const int Steps = 40;
    private const int Coins = 5000;

    private static readonly Line[] Failures = [Line.Slow, Line.AnswersLost, Line.Broken, Line.Silent, Line.Refusing, Line.Garbage];

    /// <summary>
    /// Sets, because ReadBooks meets the same records again after each step and must count them
    /// once.
    /// </summary>
    private readonly HashSet<string> _helps = [];
    private readonly HashSet<string> _founded = [];
    /// <summary>
    /// A list and not a set, since a gift taken twice has to show up as a duplicate.
    /// </summary>
    private readonly List<string> _lives = [];
    private readonly List<string> _story = [];

    private static GuildNetControl Server => GuildNetControl.I;

    private static GameModel Player => Models.Get<GameModel>();

    /// <param name="seed">These seeds once found errors.</param>
    [Theory]
    [InlineData(27)]
    [InlineData(33)]
    [InlineData(36)]
    public void Coins_match_the_server_s_record_after_random_actions(int seed)
    {
        // The seed fixes the choices made here, so a failing story can be repeated.
        var chance = new Random(seed);
        using var game = GuildGame.Open();
        Player.Coins = Coins;
        App.Advance(1);

        for (var i = 0; i < Steps; i++)
        {
            // Two of three steps have a good connection; the others share the six failures evenly.
            game.Line = chance.Next(3) > 0 ? Line.Good : Failures[chance.Next(Failures.Length)];
            Step(game, chance);
            ReadBooks(game);
        }
        game.Line = Line.Good;
        // Deeds whose answers were lost are known only to the server. Asking again on a good line
        // lets the game learn of them and settle the coins.
        game.Ask(Server.UserGuildRequest);
        game.Ask(Server.UserGuildRequest);
        game.TakeErrors();

        // Three coins come in for each help and 200 go out for each guild. With 4 helps and 1
        // foundation: 5000 + 12 - 200 = 4812.
        Assert.True(Player.Coins == Coins + 3 * _helps.Count - 200 * _founded.Count, $"{seed}: {Player.Coins} coins after {_helps.Count} helps and {_founded.Count} guilds: {string.Join(", ", _story)}");
        Assert.Equal(_lives.Distinct(), _lives);
    }

    private void Step(LoginGame game, Random chance)
    {
        var (isMember, uid) = (Guilds.HaveGuild(), Server.GetDeviceId());
        // A number whose condition fails falls through to the default. A member who draws 0 or 1,
        // for example, just lets minutes pass.
        switch (chance.Next(10))
        {
            case 0 or 1 when !isMember:
                var open = Guilds.GetGuildLists().Values.Where(guild => guild.numMember < 45 && guild.ext.Contains("\"requiredLevels\":1,")).ToList();
                Do(game, "join", answered => Server.JoinGuild(open[chance.Next(open.Count)].id, _ => answered()));
                break;
            case 2 or 3 when !isMember:
                // Only three names are possible, so a story can also try one that is already
                // taken.
                var plan = new GuildInfo { name = $"Star{chance.Next(3)}", guildExtInfo = new() { requiredOpen = true, requiredLevels = 1, leaderName = RankControl.I.GetSelfNickName() } };
                Do(game, $"found {plan.name}", answered => Server.GuildCreatorRequest(plan, _ => answered()));
                break;
            case 2 when isMember:
                Do(game, "leave", answered => Server.QuitGuild(_ => answered()));
                break;
            case 3 or 4 when isMember:
                Do(game, "ask", Server.GuildHelpRegRequest);
                break;
            case 5 or 6 when isMember:
                // Skips requests that already list this player as a helper. Nothing is sent unless
                // TrytoHelp agrees.
                if (Guilds.GetGuildRecord().Find(request => !request.isMine && !request.finished && !request.items.Contains(uid)) is { } asked && Guilds.TrytoHelp(uid, asked.uid))
                    Do(game, "help", answered => Server.RequestHelpOhter(asked.uid, asked.funId, answered));
                break;
            case 7 when Guilds.GetGuildReward().FirstOrDefault(static gift => !gift.Value.hadReceived) is { Key: { } key, Value: { } gift }:
                // With one life there is room for the gift, whatever happened before.
                Player.HpValue = 1;
                Guilds.TakeGift(gift);
                _lives.Add(key);
                _story.Add("take a life");
                App.Advance(0.1);
                break;
            case 8:
                _story.Add("kill");
                game.Kill();
                break;
            default:
                // Not hours: a help whose answer was lost is paid only while its request is visible.
                _story.Add("minutes pass");
                game.TakeErrors();
                game.Restart(TimeSpan.FromMinutes(chance.Next(8)));
                App.Advance(1.5);
                break;
        }
    }

    // Repeats the request without an answer, like the windows do.
    private void Do(LoginGame game, string deed, Action<Action> ask)
    {
        var isAnswered = false;
        _story.Add($"{deed} ({game.Line})");
        ask(() => isAnswered = true);
        // A lost answer never sets the flag. After 10 seconds the player's record is requested
        // instead, which can reveal that the server did accept the deed.
        if (!App.AdvanceUntil(() => isAnswered, 10))
            Server.UserGuildRequest();
        App.Advance(0.2);
    }

    // Reads the server's records now, since it deletes them after a while.
    private void ReadBooks(LoginGame game)
    {
        // There is nothing to count as long as the server hasn't written its file.
        if (!File.Exists(game["Services/guilds.json"]))
            return;
        using var books = JsonDocument.Parse(File.ReadAllText(game["Services/guilds.json"]));
        foreach (var help in books.RootElement.GetProperty("Helps").EnumerateArray())
            _helps.Add($"{help.GetProperty("Asker")} {help.GetProperty("Request")}");
        foreach (var guild in books.RootElement.GetProperty("Founded").EnumerateArray())
            _founded.Add($"{guild.GetProperty("Id")}");
    }
}
