/*
 * Shows the player's guild with its weekly stars, waiting gifts and members. Refresh looks the
 * guild up, fills the upper part through ShowHead, then sorts the members and sets the row count,
 * and ShowRow draws each member with the help of MemberRow. The field _shown remembers which
 * guild's list has already been scrolled to the player's own row.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>The player's guild: this week's result, and the members by level.</summary>
internal sealed class GuildJoinView
{
    private readonly FGuildHallUI _hall;
    private readonly RowList _list;
    private string _shown = "";

    public GuildJoinView(FGuildHallUI hall)
    {
        (_hall, _list) = (hall, hall.Get<RowList>("list_number"));
        _list.AddItemRender(ShowRow);
        hall.Get<Button>("btn_userGuild").AddClick(() => GuildNetControl.I.PrepreDataShowGuildDetail(Guilds.GetUserInfo()?.guilId ?? ""));
        hall.Get<Button>("btn_season").AddClick(() => FUIManager.Instance.Show<FGuildBattleUI>());
        hall.Get<Button>("btn_lives").AddClick(() => FUIManager.Instance.Show<FGuildPhysicalUI>());
    }

    public void Refresh()
    {
        // Without a guild, or if its data can't be found, the page keeps what it showed before.
        if (Guilds.GetGuildById(Guilds.GetUserInfo()?.guilId) is not { } guild)
            return;
        ShowHead(guild);
        // Sorting comes first, because the rows and the scroll position both depend on a member's
        // index in GetGuildLevels.
        Guilds.SortLevelData(Player.CurLevel, "");
        _list.Count = Guilds.GetGuildLevels().Count;
        // The list scrolls to the player once for each newly shown guild; later refreshes leave it
        // where he has moved it.
        if (_shown == guild.id)
            return;
        _shown = guild.id;
        _list.ShowOwn(Guilds.GetGuildLevels());
    }

    private void ShowHead(GuildInfo guild)
    {
        _hall.Get<Picture>("OwnCrest").ShowCrest(guild.id);
        _hall.Get<Label>("userGuildName").Text = guild.name;
        UILangText.Of(_hall.Get<Label>("userGuildNum")).Show("Guild.Online", $"{guild.numOnline}/{guild.numMember}");
        // One member online still gives the grey dot; it takes two for the green one.
        _hall.Get<Picture>("Dot").Panel = guild.numOnline > 1 ? "badge green" : "badge grey";
        var stars = Guilds.GetStarsOfWeek();
        // The cast keeps the fraction: 50 of 200 stars give 0.25. The gauge stops at 1, but the
        // label below goes on counting, for example 250/200.
        _hall.Get<Gauge>("Stars").Value = Math.Min(1, stars / (float)GuildConsts.totalGoalStar);
        _hall.Get<Label>("StarCount").Text = $"{Texts.Number(stars)}/{Texts.Number(GuildConsts.totalGoalStar)}";
        _hall.Get<UiNode>("Prize").Active = Guilds.HasRacePrize;
        var gifts = Guilds.GetWaitingGifts().Count;
        _hall.Get<UiNode>("Gifts").Active = gifts > 0;
        _hall.Get<Label>("GiftCount").Text = $"{gifts}";
    }

    private void ShowRow(int index, UiNode row)
    {
        var member = Guilds.GetGuildLevels()[index];
        MemberRow.Show(row, "RANK", index, member);
        row.Named<Label>("txt_level")!.Text = $"{Texts.Get("Level")} {member.extData.level}";
        row.Named<Label>("txt_contribution")!.Text = $"{member.extData.weekHelp}";
    }
}
