/*
 * Runs the form for founding a guild, with its name, required level, openness and price. TakeLevel
 * is the one place that stores the level's text; the arrow buttons and the loss of focus only
 * write to the field through Step. Found checks the coins, then the name, and sends the request
 * through GuildWait. ShowCoins reads the player's coins once, so it has to be called again after
 * they change.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

internal sealed class GuildCreateView
{
    /// <summary>
    /// Names are refused from this length on, so the longest one has nine characters.
    /// </summary>
    private const int TooLong = 10;
    /// <summary>
    /// Seven digits stay far below the largest int, so Level can be parsed and raised by one
    /// without overflow.
    /// </summary>
    private const int MostDigits = 7;

    private readonly InputItem _name;
    private readonly TextField _level;
    private readonly Toggle _closed;
    private readonly StateSet _coins;
    private string _levelText = "1";

    public GuildCreateView(FGuildHallUI hall)
    {
        var field = hall.Get<TextField>("input_team");
        field.FocusGained += () => hall.Get<UiNode>("Pencil").Active = false;
        field.FocusLost += () => hall.Get<UiNode>("Pencil").Active = true;
        _name = new InputItem(field);
        _name.LimitInputLength(TooLong);

        _closed = hall.Get<Toggle>("openToggle");
        _closed.AddChange((isClosed, _) => UILangText.Of(hall.Get<Label>("Open")).Show(isClosed ? "Guild.Closed" : "Guild.Open"));
        _level = hall.Get<TextField>("LevelInput");
        ((Label)_level.Find("Text")!).Align = TextAlign.Center;
        _level.Changed += TakeLevel;
        // A step of zero tidies the text when typing ends: 0 becomes 1, and 007 becomes 7.
        _level.FocusLost += () => Step(0);
        hall.Get<Button>("btn_left").Add(new HeldButton(() => Step(-1)));
        hall.Get<Button>("btn_right").Add(new HeldButton(() => Step(1)));

        _coins = hall.Get<UiNode>("GuildCreateView").State("Coins")!;
        hall.Get<Button>("costBtn").AddClick(Found);
        hall.Get<Label>("Cost").Text = $"{GuildConsts.creatGuildCost}";
        ShowCoins();
    }

    private int Level => int.TryParse(_levelText, out var level) ? Math.Max(1, level) : 1;

    public void ShowCoins() => _coins.Page = Player.Coins < GuildConsts.creatGuildCost ? "few" : "enough";

    // Invalid input restores the previous number.
    private void TakeLevel(string text)
    {
        // An emptied field counts as level 1.
        if (text.Length == 0)
            text = "1";
        if (UITool.IsNumStr(text))
            _levelText = text[..Math.Min(text.Length, MostDigits)];
        _level.Text = _levelText;
    }

    private void Step(int by) => _level.Text = $"{Math.Max(1, Level + by)}";

    private void Found()
    {
        if (Player.Coins < GuildConsts.creatGuildCost)
        {
            Toast.Instance.Refuse("Lack of gold");
            return;
        }
        // CheckInput tells the player itself what is wrong with the name.
        if (!_name.CheckInput())
            return;
        var guild = new GuildInfo
        {
            name = _name.Text.Trim(),
            guildExtInfo = new GuildExtInfo { requiredOpen = !_closed.On, requiredLevels = Level, leaderName = RankControl.I.GetSelfNickName() },
        };
        // The result of the request is ignored here; its arrival only ends the wait.
        GuildWait.For(answered => GuildNetControl.I.GuildCreatorRequest(guild, _ => answered()));
    }
}
