/*
 * Shows one guild and lets the player join it, leave it or switch to it. OnShow asks the server
 * for the guild and meanwhile shows what Guilds knows; the answer arrives as a Described message
 * and from then on replaces the known data. Show also stores the entry rules that Press checks.
 * Switching first leaves the old guild and joins the new one only after that has succeeded.
 */
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class FGuildIDetailsUI : FBaseUI
{
    /// <summary>
    /// Key of the refusal text. Press replaces the XX in its translation with the required level.
    /// </summary>
    private const string CantJoinYet = "需要闯关等级达到XX以上才能加入";

    private StateSet _joinType = null!;
    private Button _join = null!;
    private string _id = "";
    private int _requiredLevel;
    private bool _isClosed;
    /// <summary>
    /// Once true, ShowKnown does nothing, so the shorter data from the list can't overwrite the
    /// server's description.
    /// </summary>
    private bool _isDescribed;

    public FGuildIDetailsUI() => (pkgName, resName) = ("Guild", "GuildIDetailsUI");

    public override EUINode UINode => EUINode.UIWindow;

    private bool IsOwn => Guilds.HaveGuild() && Guilds.GetUserInfo()?.guilId == _id;

    protected override void BindFrame()
    {
        (_joinType, _join) = (sceneObject.State("joinType")!, Get<Button>("btn_join"));
        base.BindFrame();
    }

    protected override void InitData()
    {
        _join.AddClick(Press);
        Listen(GuildMessages.Described, guild =>
        {
            // Described is also sent for other guilds, so |= keeps the flag when one of those
            // arrives later.
            _isDescribed |= guild.id == _id;
            Show(guild);
        });
        Listen(GuildMessages.NumbersChanged, ShowKnown);
    }

    // Takes a guild's id as its argument.
    protected override void OnShow(object?[] args)
    {
        if (args is not [string id, ..])
            return;
        (_id, _requiredLevel, _isClosed, _isDescribed) = (id, 1, false, false);
        GuildNetControl.I.OtherGuildRequest(id);
        ShowKnown(); // until the server has answered
    }

    private void ShowKnown()
    {
        if (_isDescribed)
            return;
        Guilds.SortLevelData(Player.CurLevel, _id);
        if (Guilds.GetGuildById(_id) is { } guild)
            Show(guild);
    }

    private void Show(GuildInfo guild)
    {
        // An answer for a guild opened earlier may arrive after the window has moved on to
        // another.
        if (guild.id != _id)
            return;
        GuildModel.Describe(guild);
        Get<Picture>("Crest").ShowCrest(guild.id);
        SetTitle(guild.name);
        // Data from the list may have a number but no members: 0 members and a numMember of 12
        // show 12, with "…" for the values that need the members.
        var (count, isKnown) = (Math.Max(guild.members.Count, guild.numMember), guild.members.Count > 0);
        Get<Label>("txt_num").Text = $"{count}/{GuildConsts.maxTotalCount}";
        Fill("teamLevel", isKnown ? Texts.Number(guild.level) : "…");
        Fill("WeeklyHelp", isKnown ? $"{guild.allWeekHelp}" : "…");
        Fill("leaderName", UITool.ToEllipsis(IsOwn && Guilds.IsFounder ? LoginControl.I.PlayerName : guild.leaderName));
        // The own guild is checked first, so its members can still leave when it is full.
        _joinType.Page = IsOwn ? "Join" : count < GuildConsts.maxTotalCount ? "noJoin" : "Full";
        _join.Touchable = _joinType.Page != "Full";
        // Without rules, the values from before stay. OnShow starts them at level 1 and open.
        if (guild.guildExtInfo is not { } rules)
            return;
        (_requiredLevel, _isClosed) = (rules.requiredLevels, !rules.requiredOpen);
        Fill("LimitLevel", $"{rules.requiredLevels}");
        sceneObject.State("Recruits")!.Page = rules.requiredOpen ? "open" : "closed";
    }

    private void Fill(string name, string text) => Get<Label>(name).Text = text;

    /// <summary>
    /// The order matters: leaving is possible at any level, and the level is checked before
    /// anything else about joining. With a required level of 20, level 19 is refused and 20 passes.
    /// A player without a guild sends his request even to a closed guild, and the server decides.
    /// </summary>
    private void Press()
    {
        if (IsOwn)
            AskToQuit(_id, joins: false);
        else if (Player.CurLevel < _requiredLevel)
            Toast.Instance.Refuse(Texts.Get(CantJoinYet).Replace("XX", $"{_requiredLevel}"));
        else if (Guilds.HaveGuild() && _isClosed)
            // The guild is full. Leaving the current guild for it would leave the player without one.
            Toast.Instance.Refuse("Guild.Full");
        else if (Guilds.HaveGuild())
            AskToQuit(_id, joins: true);
        else
            Join(_id);
    }

    /// <summary>
    /// The id is passed in, since _id may belong to another guild by the time the player confirms.
    /// </summary>
    private void AskToQuit(string id, bool joins)
    {
        CloseUI();
        Toast.Instance.FShowAlert(new DialogInfo
        {
            titleInfo = "Guild.Leave",
            contentInfo = Guilds.IsFounder ? "Guild.Ends" : "Guild.LeaveText",
            isLoss = true,
            guild = Guilds.GetUserInfo()?.guilId ?? "",
            autoClose = false,
            onSure = () =>
            {
                NLogger.Log("BindData BindData");
                FUIManager.Instance.Close<FAlertUI>();
                // The wait lasts until answered is called, so the callback does that first,
                // whatever the code.
                GuildWait.For(answered => GuildNetControl.I.QuitGuild(answer =>
                {
                    answered();
                    // Only after a confirmed leave. If the server refuses, the player stays in his
                    // old guild and no request to join is sent.
                    if (joins && answer.code == 0)
                        Join(id);
                }));
            },
            onCancel = static () => FUIManager.Instance.Close<FAlertUI>(),
        });
    }

    // The window stays open if the server refuses.
    private static void Join(string id) => GuildWait.For(answered => GuildNetControl.I.JoinGuild(id, answer =>
    {
        answered();
        if (answer.code == 0)
            FUIManager.Instance.Close<FGuildIDetailsUI>();
    }));
}
