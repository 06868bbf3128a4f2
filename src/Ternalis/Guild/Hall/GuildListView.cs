/*
 * Lists the guilds whose names match the player's search, or those that match an empty search if
 * there is none. Search filters the guilds already loaded and then requests a new list. The text
 * stays in _sought, so a later Refresh applies the same filter to the new data. EndSearch only
 * clears that text; the rows change with the next Refresh.
 */
using Brevonet;
using Diorama;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

internal sealed class GuildListView
{
    private static readonly Rgba Room = Rgba.Hex("#1F8420");
    private static readonly Rgba Full = Rgba.Hex("#B92A36");

    private readonly RowList _list;
    private readonly UiNode _nothing;
    private readonly InputItem _search;
    private List<GuildInfo> _guilds = [];
    private string _sought = ""; // until the player leaves the page

    public GuildListView(FGuildHallUI hall)
    {
        (_list, _nothing) = (hall.Get<RowList>("list_guild"), hall.Get<UiNode>("Nothing"));
        _list.AddItemRender(ShowRow);
        var field = hall.Get<TextField>("txt_serachName");
        _search = new InputItem(field);
        field.Submitted += Search;
        hall.Get<Button>("btn_serach").AddClick(Search);
    }

    public void Refresh() => Show(_sought);

    public void EndSearch() => _sought = "";

    public void ShowSearchResult() => Show(_sought = _search.Text.Trim());

    private void Show(string search)
    {
        // Copied to a list because ShowRow needs a fixed index for each guild; it must be complete
        // before the count is set.
        _guilds = [.. Guilds.GetGuildLists().Values.Where(guild => UITool.MatchTest(search, guild.name))];
        _list.Count = _guilds.Count;
        // The notice is meant for a search without a match, so an empty list without a search
        // doesn't show it.
        _nothing.Active = _guilds.Count == 0 && search.Length > 0;
    }

    private void Search()
    {
        // Matches among the loaded guilds appear at once, without waiting for the server.
        ShowSearchResult();
        GuildNetControl.I.GuildListRequest(); // a friend may have founded his guild since the last one
    }

    private void ShowRow(int index, UiNode row)
    {
        var guild = _guilds[index];
        row.Named<Picture>("Crest")!.ShowCrest(guild.id);
        row.Named<Label>("txt_name")!.Text = guild.name;
        // The colour changes when the last place is taken: 29 of 30 is drawn in Room, 30 of 30 in
        // Full.
        var count = row.Named<Label>("txt_num")!;
        (count.Text, count.Color) = ($"{guild.numMember}", guild.numMember < guild.maxNum ? Room : Full);
        row.Named<Label>("Most")!.Text = $"/{guild.maxNum}";
        row.Named<Button>("btn_showDetail")!.AddClick(GuildNetControl.I.PrepreDataShowGuildDetail, guild.id);
    }
}
