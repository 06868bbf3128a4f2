using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using static Brevonet.BaseConfig;

namespace Ternalis.UI.MineGameMain;

/// <summary>Shows rewards that the player has got already, and doubles them for a video.</summary>
public sealed class CommonRewardUI : BaseUI
{
    private const int FirstRow = 3;
    private const float BurstTime = 0.5f;

    /// <summary>Without the button "Double it", the other one moves down by so much.</summary>
    private const float Gap = 50;

    private readonly List<UiNode> _items = [];
    private IReadOnlyList<ListArrayInt> _rewards = [];

    public CommonRewardUI() => UINode = EUINode.UITip;

    private static ActivityModel Activities => Models.Get<ActivityModel>();

    private static CardModel Cards => Models.Get<CardModel>();

    /// <param name="rewards">[prop, count], or [2009, prop, minutes] for free use.</param>
    public static CommonRewardUI Open(List<ListArrayInt> rewards) => Show<CommonRewardUI>([rewards]);

    /// <summary>After the pop-ups that were asked for before.</summary>
    /// <inheritdoc cref="Open"/>
    public static void OpenInTurn(List<ListArrayInt> rewards) => ShowInTurn<CommonRewardUI>([rewards]);

    public override void OnInitialized()
    {
        _rewards = ShowCards([.. GetArg<List<ListArrayInt>>(0)!.Where(reward => reward.datas is [not 0, not 0, ..])]);
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_Open_Chest);
        foreach (var reward in _rewards)
            AddItem(reward.datas);
        Get("BG_2").Active = _rewards.Count > FirstRow;
        BurstOut(Get("RewardBG"));
        OfferDouble();
        Get<Button>("collectBtn").AddClick(() => Collect(_rewards));
        MsgDispatcher.SendMessage(GameEvent.OpenUILight);
    }

    public override void Dispose()
    {
        base.Dispose();
        Cards.ClearAwardIconList();
        MsgDispatcher.SendMessage(GameEvent.CloseUILight);
        MsgDispatcher.SendMessage(GameEvent.CloseCommonRewardUI);
    }

    /// <summary>In place of packs stand the cards that were in them, after everything else.</summary>
    private static IReadOnlyList<ListArrayInt> ShowCards(IReadOnlyList<ListArrayInt> rewards) => rewards.All(reward => !IsCard(reward)) ? rewards :
    [
        .. rewards.Where(reward => !IsCard(reward)),
        .. Cards.lastAddNumList.Select(_ => new ListArrayInt { datas = [ActivityModel.CardPack, 1] }),
    ];

    private static bool IsCard(ListArrayInt reward) => reward.datas[0] == ActivityModel.CardPack;

    private static void ShowCard(UiNode item)
    {
        var (card, count) = Cards.GetLastCardGroup();
        item.Named<Label>("Count")!.Text = $"{count}";
        item.Named<Picture>("LevelIcon")!.Active = true;
        item.Named<Picture>("LevelIcon").SetSprite(Cards.GetCardLevel(card), "cardalbum");
        ResLoadHelper.LoadPrefab(Cards.GetCardModelName(card), info => item.OrNull()?.Named<ModelBox>("Model")!.Show(info.mainObject as Template));
    }

    /// <summary>Free use and lives are given without limit for some minutes.</summary>
    private void AddItem(int[] reward)
    {
        var isFreeUse = reward[0] == ActivityModel.FreeUse;
        var (prop, count) = isFreeUse ? (reward[1], reward[2]) : (reward[0], reward[1]);
        var isTime = isFreeUse || prop == (int)PropType.HP;
        var item = (UiNode)Get("RewardItem").Duplicate(Get(_items.Count < FirstRow ? "BG_1" : "BG_2"));
        _items.Add(item);
        if (prop == ActivityModel.CardPack)
        {
            ShowCard(item);
            return;
        }
        item.Named<Picture>("Icon").SetSprite($"prop_{prop}", "prop");
        item.Named<UiNode>("Infinite")!.Active = isTime;
        item.Named<Label>("Count")!.Text = isTime ? Models.Get<TimeModel>().GetTimeStr(count) : $"{count}";
    }

    private void BurstOut(UiNode rewards)
    {
        rewards.Move(Get("ChestIcon").Position, BurstTime).From().With(Ease.OutBounce);
        rewards.Scale(0, BurstTime).From();
    }

    /// <summary>Free use for a time can't be doubled.</summary>
    private void OfferDouble()
    {
        var video = Get<UIVideoBtn>("BtnAD");
        video.AddVideoPlayCallBack(TakeDouble);
        video.Node.Active &= _rewards.All(reward => reward.datas[0] != ActivityModel.FreeUse);
        if (!video.Node.Active)
            Get("collectBtn").Spot -= new Vector2(0, Gap);
    }

    private void TakeDouble(bool isWatched)
    {
        if (!isWatched)
        {
            NLogger.Log("视频播放未结束,什么也没有发生");
            return;
        }
        Activities.AddReward(_rewards.Where(reward => !IsCard(reward)));
        if (_rewards.Any(IsCard))
            Cards.AddRewardByPreview();
        if (IsClosing)
            Activities.SkipFlight(_rewards);
        Collect([.. _rewards.Select(reward => new ListArrayInt { datas = [reward.datas[0], reward.datas[1] * 2] })]);
    }

    private void Collect(IReadOnlyList<ListArrayInt> shown)
    {
        if (IsClosing)
            return;
        Activities.RewardAni(shown, _items);
        CloseSelf();
    }
}
