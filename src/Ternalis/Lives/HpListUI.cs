using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

// Lives sent by guild members.
public sealed class HpListUI : BaseUI
{
    private readonly List<HpRewardFakeItem> _rows = [];

    public HpListUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public override void OnInitialized()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        FillList();
        Listen(GuildMessages.RequestsChanged, FillList);
    }

    public override void Dispose()
    {
        foreach (var row in _rows)
            row.Dispose();
        base.Dispose();
    }

    // Also adds lives that arrive later. The other rows stay, because the player may be tapping one of them.
    private void FillList()
    {
        var gifts = Guilds.GetWaitingGifts();
        foreach (var gift in gifts.Where(gift => !_rows.Exists(row => row.guildRewardInfo == gift)))
        {
            var row = Player.HpValue < Player.MAX_HP() ? new HpRewardItem() : new HpRewardFakeItem();
            row.Instantiate(Get("HpRewardFakeItem"), Get<ScrollBox>("Panel").Content);
            row.Init(gift);
            _rows.Add(row);
        }
        Get<Label>("totalNum").Text = $"{gifts.Count}";
    }
}
