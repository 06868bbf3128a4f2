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
        Listen(GuildMessages.RequestsChanged, ShowCount);
    }

    public override void Dispose()
    {
        foreach (var row in _rows)
            row.Dispose();
        base.Dispose();
    }

    private void FillList()
    {
        foreach (var gift in Guilds.GetWaitingGifts())
        {
            var row = Player.HpValue < Player.MAX_HP() ? new HpRewardItem() : new HpRewardFakeItem();
            row.Instantiate(Get("HpRewardFakeItem"), Get<ScrollBox>("Panel").Content);
            row.Init(gift);
            _rows.Add(row);
        }
        ShowCount();
    }

    private void ShowCount() => Get<Label>("totalNum").Text = $"{Guilds.GetWaitingGifts().Count}";
}
