using System.Globalization;
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

// Three cards show their prizes, turn over and are shuffled. The first card is usually free, the others cost something.
public sealed class FlipCardUI : BaseUI
{
    private const float TurnTime = 1.75f;
    private const float ShuffleTime = 3;
    private const float StepTime = 0.25f;
    private const float LastLook = 3;
    private const int TapsToLeave = 4;

    // Places of the three cards after each shuffling step. Between the steps they meet in the middle.
    private static readonly int[][] Steps = [[1, 0, 2], [0, 2, 1], [2, 1, 0], [1, 2, 0]];

    private readonly List<FlipCardItem> _cards = [];
    private FlipType[] _prices = [];
    private int _taken;
    private int _taps;

    public FlipCardUI() => (UINode, OpenAnim, CloseAnim, AwaitsRest) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut, true);

    public static FlipCardUI Open() => Show<FlipCardUI>([]);

    public override void OnInitialized()
    {
        var offer = Activities.GetFlipPropConfig();
        var rewards = Activities.GetFlipRewardConfig().ActivityReward;
        _prices = [.. offer.propParams.Select(type => (FlipType)int.Parse(type, CultureInfo.InvariantCulture))];
        DrawAlbumCards(rewards);
        Get<Label>("ExceedTxt").Text = Texts.Get("You Exceed XX Player").Replace("XX", $"{RandomHelper.Random(60, 100)}%", StringComparison.Ordinal);
        Get<Picture>("RewardIcon").SetSprite($"BundleIcon_{rewards[0].datas[0]}", "popbundle");
        Get<Label>("RewardCount").Text = $"{rewards[0].datas[1]}";
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get("BtnDirect").AddClick(OnDirectClick);
        Get("Coins").Add(new CoinCounter());
        Listen(FlipCardItem.Taken, OnCardTaken);
        foreach (var reward in rewards)
        {
            var card = new FlipCardItem();
            card.Instantiate(Get("FlipCardItem"), Get("Panel"));
            card.Init(reward, offer, Place(_cards.Count));
            _cards.Add(card);
        }
        StartSequence(rewards);
    }

    public override void Dispose()
    {
        base.Dispose();
        _cards.Dispose();
        Cards.ClearAwardIconList();
    }

    // Closing the window gives up the cards. After quitting the whole game they are offered again.
    public override void CloseSelf()
    {
        Player.HasFlipCards = false;
        base.CloseSelf();
    }

    // Draws the contents of card packs in advance, so that the cards can show them. They are given with the card.
    private static void DrawAlbumCards(IEnumerable<BaseConfig.ListArrayInt> rewards)
    {
        Cards.ClearAwardIconList();
        foreach (var reward in rewards.Where(reward => reward.datas[0] == ActivityModel.CardPack))
            Cards.PreviewRewardByGroup(reward.datas[1]);
    }

    private Vector3 Place(int slot) => Get($"Pos_{slot}").Middle;

    private void StartSequence(IReadOnlyList<BaseConfig.ListArrayInt> rewards)
    {
        var show = new Timeline().CallAt(TurnTime, () => _cards.ForEach(card => card.FlipToBack(null)));
        var time = ShuffleTime;
        foreach (var places in Steps)
        {
            show.CallAt(time, () => MoveTo([1, 1, 1]));
            show.CallAt(time + StepTime, () =>
            {
                Sounds.Play(AudioParams.AUDIO_STAR_1);
                MoveTo(places);
            });
            time += 2 * StepTime;
        }
        show.CallAt(time, () => DealCards(rewards)).OwnedBy(sceneObject);
    }

    private void MoveTo(int[] places)
    {
        for (var i = 0; i < _cards.Count; i++)
            _cards[i].sceneObject.Move(Place(places[i]), StepTime);
    }

    // Assigns the prizes at random. The shuffling on the screen has no influence.
    private void DealCards(IEnumerable<BaseConfig.ListArrayInt> rewards)
    {
        foreach (var (card, reward) in _cards.Zip(UITool.RandomList(rewards.ToList())))
        {
            card.SetReward(reward);
            card.SetPrice(_prices[0]);
        }
        ShowClose();
    }

    private void OnCardTaken()
    {
        _taken++;
        if (_taken == _cards.Count)
            TimeUtil.SequenceCallBack(LastLook, CloseSelf).OwnedBy(sceneObject);
        if (_taken != 1)
            return;
        // The next time, the cards have other prizes.
        Player.FlipLevel++;
        Player.HasFlipCards = false;
        foreach (var (card, price) in _cards.Where(card => !card.hasGet).Zip(_prices.Skip(1)))
            card.SetPrice(price);
    }

    // Lets an impatient player leave during the shuffling, after a few taps.
    private void OnDirectClick()
    {
        if (++_taps == TapsToLeave)
            ShowClose();
    }

    private void ShowClose()
    {
        Get("BtnClose").Active = true;
        Get("BtnDirect").Active = false;
    }
}
