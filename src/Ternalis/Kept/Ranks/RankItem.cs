/*
 * Draws one reusable row of a rank list. ScrollCircleHelper calls UpdateView whenever the row gets
 * another entry; that keeps the entry in _entry, lets ShowRow redraw the row and may ask
 * RankControl for the next page. The pointer handlers on the chest read _entry only when they run,
 * so they follow the entry shown at that time.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class RankItem : BaseItem
{
    private const int WeekList = 3;
    private const int Medals = 3;
    private const int Chests = 5;
    private const int PageSize = 20;
    private const int MostEntries = 100;

    private RankStruct? _entry;

    public bool IsWeek { get; private set; }

    public Action<RankItem>? onClick { get; set; }

    public static void ShowChest(Picture chest, int place) => chest.SetSprite(place <= Medals ? $"No_{place}_Box" : "Normal_Box", "rank");

    public override void OnInitialized()
    {
        Get("Box_Btn").AddEnter(ShowRewards);
        Get("Box_Btn").AddExit(HideRewards);
    }

    /// <summary>
    /// The requested count grows by one page: with 40 entries, the row for place 40 asks for 60. A
    /// count such as 37 is no full page, so nothing follows it, and 100 entries are the limit.
    /// </summary>
    public void UpdateView(RankStruct entry, int listKind, int entryCount)
    {
        _entry = entry;
        ShowRow(listKind == WeekList);
        // Showing the last loaded entry requests the next page.
        if (entryCount == MostEntries || entryCount % PageSize != 0 || entryCount != entry.no)
            return;
        if (IsWeek)
            RankControl.I.getWeekRankDataRequest(entryCount + PageSize);
        else
            RankControl.I.getRankDataRequest(entryCount + PageSize);
    }

    public void ShowRow(bool isWeek)
    {
        IsWeek = isWeek;
        if (_entry is not { } entry)
            return;
        // A reused row may still show the rewards of its former entry.
        HideRewards();
        sceneObject.State("Look")!.Page = entry.no <= Medals ? "leader" : "normal";
        if (entry.no <= Medals)
            Get<Picture>("No_Icon").SetSprite($"No_{entry.no}", "rank");
        Get("Box_Btn").Active = isWeek && entry.no <= Chests;
        ShowChest(Get<Picture>("Box_Btn"), entry.no);
        Get<Label>("ItemNormalName").Text = RankControl.I.GetNickName(entry);
        Get<Label>("ItemRankText").Text = $"{entry.no}";
        Get<Label>("Star_Num").Text = Texts.Number(entry.score);
        Get<Picture>("Avatar").ShowAvatar(entry.ext.uid);
    }

    private void ShowRewards()
    {
        if (_entry is null)
        {
            CLog.Log("为空");
            return;
        }
        if (RankControl.I.GetRankAwardData(_entry.no, false) is not { } rewards)
            return;
        Get("RewardBg_Level").Active = true;
        // Zip stops at the shorter side; slots without a reward stay hidden, since HideRewards
        // switched them all off.
        foreach (var (slot, reward) in Get("Rewards").Children.OfType<UiNode>().Zip(rewards))
        {
            slot.Active = true;
            ((Picture)slot.Children[0]).ShowProp(reward.PropId);
            ((Label)slot.Children[1]).Text = $"{reward.Count}";
        }
    }

    private void HideRewards()
    {
        Get("RewardBg_Level").Active = false;
        foreach (var slot in Get("Rewards").Children)
            slot.Active = false;
    }
}
