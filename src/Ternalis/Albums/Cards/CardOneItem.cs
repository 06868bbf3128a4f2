using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class CardOneItem : BaseItem
{
    // Below this width, the bar's round ends would be cut off.
    private const float ShortestBar = 0.16f;

    // Tint for missing cards. A neutral grey would make light toys look white.
    private static readonly Rgba Unfound = Rgba.Hex("#B9B2CC");

    private CardItem _card = null!;
    private ModelBox _toy = null!;
    private string _shown = "";

    public Action<CardOneItem>? onClick { get; set; } // for every tap, even without a reward

    public override void InitializeComponent() => _toy = Get<ModelBox>("Panel");

    public override void OnInitialized()
    {
        var reward = Get<Button>("BtnReward");
        reward.ClickGate = click =>
        {
            if (onClick is not null || Cards.IsCardHasReward(_card))
                click();
        };
        reward.AddClick(OnRewardClick);
    }

    public void Init(CardItem card, CardSystem? unused = null) // the card knows its group
    {
        _card = card;
        SetVisible(true);
        ShowModel(Cards.GetCardModelName(card));
        Get<Picture>("LevelImg").SetSprite(Cards.GetCardLevel(card), "cardalbum");
        RefreshProgress();
        sceneObject.Index = Cards.IsCardHasReward(card) ? 0 : sceneObject.Parent!.Children.Count - 1;
    }

    public void SetCardPanel(bool show) => _toy.Active = show;

    public void RefreshProgress()
    {
        var (need, isDue) = (Cards.GetCardNeedNum(_card), Cards.IsCardHasReward(_card));
        var progress = _card.num - need * _card.rewardNum;
        Get<Label>("FillText").Text = $"{progress}/{need}";
        var bar = Get<Picture>("Bar");
        bar.Fill = isDue ? 1 : progress == 0 ? 0 : Math.Max(ShortestBar, (float)progress / need);
        bar.Panel = isDue ? "fill green" : "fill gold";

        var prize = Reward.Of(Activities.GetRewardConfig(Cards.cardDic[_card.systemID].RewardList[_card.id]).ActivityReward[0]);
        Get<Picture>("CoinIcon").ShowProp(prize.Prop);
        Get("RedDot").Active = isDue;
        Get<Picture>("ImgBg").Panel = isDue ? "toycard-gold" : _card.num > 0 ? "toycard" : "toycard-grey";
        foreach (var name in (string[])["LevelImg", "CoinIcon", "Panel"])
            Get(name).SetGray(_card.num == 0);
        _toy.Color = _card.num == 0 ? Unfound : new Rgba(1, 1, 1);
    }

    private void ShowModel(string name)
    {
        if (name == _shown)
            return;
        _shown = name;
        ResLoadHelper.LoadPrefab(name, info =>
        {
            if (!IsDisposed && name == _shown)
                _toy.Show(info.mainObject as Template);
        });
    }

    private void OnRewardClick()
    {
        onClick?.Invoke(this);
        if (!Cards.IsCardHasReward(_card))
            return;
        Cards.GetCardItemReward(_card);
        AlbumMessages.ShowModels.Send(false);
        HomeMessages.Refresh.Send();
        RefreshProgress();
    }
}
