/*
 * Presents rewards as cards in one or two rows and lets the player collect them or double them for
 * a video. OpenBefore prepares the list and holds back the coins, OnInitialized builds the cards,
 * and both buttons end in Collect, which animates and closes. As the rewards are already the
 * player's, Collect gives nothing; only TakeDouble does. _items and _rewards keep the same order,
 * so each reward flies from its own card.
 */
using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using static Brevonet.BaseConfig;

namespace Ternalis.UI.MineGameMain;

/// <summary>Shows rewards that have already been given, and doubles them for a video.</summary>
public sealed class CommonRewardUI : BaseUI
{
    private const int FirstRow = 3;
    private const float BurstTime = 0.5f;

    // Distance that the other button moves down if "Double it" is hidden.
    private const float Gap = 50;

    private readonly List<UiNode> _items = [];
    private IReadOnlyList<Reward> _rewards = [];
    private CoinFlight _coins = null!;

    public CommonRewardUI() => (UINode, AwaitsRest) = (EUINode.UITip, true);

    public static CommonRewardUI Open(List<ListArrayInt> rewards) => Show<CommonRewardUI>([rewards]);

    /// <summary>Opens after all pop-ups that are waiting. Until then, home leaves out the coins.</summary>
    public static void OpenInTurn(List<ListArrayInt> rewards, bool isForStreak = false) =>
        ShowInTurn<CommonRewardUI>([rewards, Windows.GetUI<MainMenuUI>() is { } home ? CoinFlight.Await(Reward.All(rewards), home.Lifetime) : null, isForStreak]);

    public override void OpenBefore()
    {
        // Packs give way to one entry per card in lastAddNumList. Coins and a pack that brought
        // three cards make four items, which opens the second row.
        _rewards = ShowCards([.. Reward.All(GetArg<List<ListArrayInt>>(0)!).Where(static reward => !reward.IsNothing)]);
        // Only OpenInTurn passes a flight, and only if home was open. It is landed before this
        // window starts to hold back the same coins.
        GetArg<CoinFlight>(1)?.Land();
        _coins = CoinFlight.Await(_rewards, Lifetime);
    }

    public override void OnInitialized()
    {
        Sounds.Play(AudioParams.AUDIO_Open_Chest);
        foreach (var reward in _rewards)
            AddItem(reward);
        Get("BG_2").Active = _rewards.Count > FirstRow;
        // Set by OpenInTurn for streaks; otherwise the window keeps its usual title and text.
        if (GetArg<bool>(2))
            (Get<Label>("Title").Text, Get<Label>("Reason").Text) = (Texts.Get("Streak.Title"), Texts.Get("Streak.Text"));
        BurstOut(Get("RewardBG"));
        OfferDouble();
        Get<Button>("collectBtn").AddClick(() => Collect(_rewards));
        LightMessages.WindowOn.Send();
    }

    public override void Dispose()
    {
        base.Dispose();
        // Emptied only now, as the cards were read from it while the window was built, and before
        // RewardSeen tells listeners to go on.
        Cards.ClearAwardIconList();
        LightMessages.WindowOff.Send();
        AlbumMessages.RewardSeen.Send();
    }

    // Replaces card packs by their cards, which come last.
    private static IReadOnlyList<Reward> ShowCards(IReadOnlyList<Reward> rewards) => rewards.All(static reward => !IsCard(reward)) ? rewards :
    [
        .. rewards.Where(static reward => !IsCard(reward)),
        .. Cards.lastAddNumList.Select(static _ => new Reward(Reward.CardPack, 1)),
    ];

    /// <summary>
    /// An entry only marks that a card belongs here; which one it is comes from Cards in ShowCard.
    /// </summary>
    private static bool IsCard(Reward reward) => reward.Prop == Reward.CardPack;

    private static void ShowCard(UiNode item)
    {
        var (card, count) = Cards.GetLastCardGroup();
        item.Named<Label>("Count")!.Text = $"{count}";
        item.Named<Picture>("LevelIcon")!.Active = true;
        item.Named<Picture>("LevelIcon").SetSprite(Cards.GetCardLevel(card), "cardalbum");
        // Loading may end after the window has closed, so the item is checked again before the
        // model is shown.
        ResLoadHelper.LoadPrefab(Cards.GetCardModelName(card), info => item.OrNull()?.Named<ModelBox>("Model")!.Show(info.mainObject as Template));
    }

    private void AddItem(Reward reward)
    {
        // The count is read before the item is added: items 0 to 2 go to BG_1, the rest to BG_2.
        var item = (UiNode)Get("RewardItem").Duplicate(Get(_items.Count < FirstRow ? "BG_1" : "BG_2"));
        _items.Add(item);
        if (IsCard(reward))
        {
            ShowCard(item);
            return;
        }
        item.Named<Picture>("Icon")!.ShowProp(reward.Prop);
        item.Named<UiNode>("Infinite")!.Active = reward.IsTime && reward.Prop != PropType.HP; // the heart has this sign itself
        item.Named<Label>("Count")!.Text = GiftText.Of(reward);
    }

    private void BurstOut(UiNode rewards)
    {
        // From() makes the chest's position and scale 0 the start, and the present layout the end.
        rewards.Move(Get("ChestIcon").Position, BurstTime).From().With(Ease.OutBounce);
        rewards.Scale(0, BurstTime).From();
    }

    // Free use of a prop can't be doubled.
    private void OfferDouble()
    {
        var video = Get<UIVideoBtn>("BtnAD");
        video.AddVideoPlayCallBack(TakeDouble);
        // With &= this can only hide the button, never bring back one that is already hidden.
        // Minutes of lives may be doubled, so they don't hide it.
        video.Node.Active &= _rewards.All(static reward => !reward.IsTime || reward.Prop == PropType.HP);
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
        // The first helping was given before the window opened, so giving 100 coins once more
        // makes 200. Cards are left out, as their entries are only marks; Cards adds them in a
        // single call below.
        foreach (var reward in _rewards.Where(static reward => !IsCard(reward)))
            reward.Give();
        if (_rewards.Any(IsCard))
            Cards.AddRewardByPreview();
        // Doubled for the animation only.
        Collect([.. _rewards.Select(static reward => reward.Twice())]);
    }

    private void Collect(IReadOnlyList<Reward> shown)
    {
        // A second tap does nothing. TakeDouble gives before it calls this, so if the window is
        // already closing, only the animation is skipped.
        if (IsClosing)
            return;
        // Ends the holding back of coins before they fly to the counter, as ChestUI does too.
        _coins.Land();
        Activities.RewardAni(shown, _items);
        CloseSelf();
    }
}
