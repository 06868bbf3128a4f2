using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class CardGroupItem : BaseItem
{
    private const int FirstLine = 4;

    private readonly List<CardOneItem> _cards = [];
    private CardSystem _group = null!;

    public Action<CardGroupItem>? onClick { get; set; }

    public override void OnInitialized()
    {
        sceneObject.AddClick(() => onClick?.Invoke(this));
        Get<Button>("BtnReward").AddClick(OnRewardClick);
    }

    public void Init(UiNode cardTemplate, CardSystem group)
    {
        _group = group;
        Get<Label>("TittleTxt").Text = Texts.Get(group.name);
        var owned = group.Owned;
        Get<Label>("FillText").Text = $"{owned}/{group.itemNum}";
        var bar = Get<Picture>("Bar");
        bar.Fill = (float)owned / group.itemNum;
        bar.Panel = owned < group.itemNum ? "fill gold" : "fill green";

        var prize = Reward.Of(Activities.GetRewardConfig(Cards.cardDic[group.id].FullReward).ActivityReward[0]);
        Get<Picture>("CoinIcon").ShowProp(prize.Prop);
        Get<Label>("CoinNum").Text = GiftText.Times(prize.Amount);
        RefreshRedDot();
        ShowCards(cardTemplate);
    }

    public void SetCardPanel(bool show) => _cards.ForEach(card => card.SetCardPanel(show));

    public void RefreshRedDot()
    {
        var isDue = Cards.IsSystemHasReward_Slef(_group);
        Get("RedDot").Active = isDue;
        sceneObject.State("Reward")!.Page = isDue ? "due" : _group.rewardNum > 0 ? "taken" : "open";
    }

    private void ShowCards(UiNode template)
    {
        for (var place = 0; place < _group.cardList.Count; place++)
        {
            if (place == _cards.Count)
            {
                _cards.Add(new CardOneItem());
                _cards[place].Instantiate(template, Get(place < FirstLine ? "HorPanel_1" : "HorPanel_2"));
            }
            _cards[place].Init(_group.cardList[place]);
        }
        for (var place = _group.cardList.Count; place < _cards.Count; place++)
            _cards[place].SetVisible(false);
    }

    private void OnRewardClick()
    {
        if (!Cards.IsSystemHasReward_Slef(_group))
            return;
        Sounds.Play(AudioParams.AUDIO_BuildStar);
        Cards.GetCardSystemReward(_group);
        AlbumMessages.ShowModels.Send(false);
        HomeMessages.Refresh.Send();
        RefreshRedDot();
    }
}
