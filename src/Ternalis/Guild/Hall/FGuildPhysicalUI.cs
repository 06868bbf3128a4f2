/*
 * Lists the gifts waiting for the player and lets him take them one at a time. BindFrame finds the
 * list, InitData connects the buttons and messages, and OnShow fills the page through
 * RefreshRewards. A successful Take changes no row itself: it sends RequestsChanged, which this
 * page listens to as well, so the list is read again from Guilds.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Lives sent by guild members.</summary>
public sealed class FGuildPhysicalUI : GuildPageUI
{
    private const int LivesOfGuild = 9002;

    private RowList _list = null!;
    private List<GuildRewardInfo> _gifts = [];

    public FGuildPhysicalUI() => (pkgName, resName) = ("Guild", "GuildPhysicalUI");

    protected override void BindFrame()
    {
        _list = Get<RowList>("list_reward");
        base.BindFrame();
    }

    protected override void InitData()
    {
        base.InitData();
        _list.AddItemRender(ShowRow);
        Get<Button>("Back").AddClick(CloseUI);
        Get<Button>("btn_requestHP").AddClick(static () =>
        {
            FGuildHallUI.GoTo("GuildChatView");
            GuildChatView.AskForLives();
        });
        Get<Button>("btn_join").AddClick(static () => FGuildHallUI.GoTo());
        Listen(GuildMessages.RequestsChanged, RefreshRewards);
        Listen(HomeMessages.ChoosePage, page =>
        {
            if (page == nameof(FGuildHallUI))
                CloseUI(); // the hall lies below
        });
    }

    protected override void OnShow(object?[] args) => RefreshRewards();

    private void RefreshRewards()
    {
        // ShowRow looks gifts up by index in this list, so it has to be replaced before the row
        // count is set.
        _gifts = Guilds.GetWaitingGifts();
        sceneObject.State("dataListCtr")!.Page = _gifts.Count > 0 ? "have" : "none";
        sceneObject.State("haveGuild")!.Page = Guilds.HaveGuild() ? "have" : "none";
        _list.Count = _gifts.Count;
    }

    private void ShowRow(int index, UiNode row)
    {
        var gift = _gifts[index];
        row.Named<Picture>("Avatar")!.ShowAvatar(gift.helpNumInfo.uid);
        row.Named<Label>("txt_name")!.Text = UITool.ToEllipsis(gift.helpNumInfo.extData.name);
        row.Named<Button>("btn_showDetail")!.AddClick(Take, gift, row.Named<UiNode>("Heart")!);
    }

    private void Take(GuildRewardInfo gift, UiNode heart)
    {
        // A refused gift ends here: no effect, no report and no message, so the row stays as it
        // is.
        if (!Guilds.TakeGift(gift))
        {
            Toast.Instance.Refuse("Lives is full");
            return;
        }
        // The heart's position is read before RequestsChanged goes out, because the refresh that
        // follows may give this row to another gift.
        GameControl.I.PlayStarEffect("Fly/Life", 1, null, heart.Middle, topRect!.Named<UiNode>("HpIcon")!.Middle, sound: true);
        ItemReports.Cost(LivesOfGuild, GoldsType.Hp, 1, Player.HpValue);
        GuildMessages.RequestsChanged.Send();
    }
}
