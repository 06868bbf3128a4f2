using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>A chest that shows its prizes. They are given as soon as the window opens; collecting only animates them.</summary>
public abstract class ChestUI : BaseUI
{
    private const int Places = 3;
    private const int FlyingCoins = 5;
    private const float DoubleTime = 0.6f;

    private readonly List<UiNode> _places = [];
    private IReadOnlyList<Reward> _prizes = [];
    private CoinFlight _coins = null!;

    protected ChestUI() => (UINode, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleOut);

    public override string UIPath => "MainMenu/ChestUI";

    protected CollecBoxMono Chest { get; private set; } = null!;

    protected virtual bool IsLevelChest => true; // false: the star chest

    protected virtual bool IsPaid => false; // the prizes have already been given

    protected virtual float StayTime => 0; // seconds that the window stays open after the prizes have started flying

    public override void OpenBefore()
    {
        _prizes = [.. TakePrizes().Select(static prize => Reward.Of(prize.PropId, prize.Count))];
        if (!IsPaid)
            Give();
        _coins = CoinFlight.Await(_prizes, Lifetime);
    }

    public override void OnInitialized()
    {
        foreach (var prize in _prizes.Take(Places))
            AddPlace(prize);
        Get("Coins").Add(new CoinCounter());
        Chest = sceneObject.Add(new CollecBoxMono { openLevelChest = IsLevelChest });
        Get<Button>("collectBtn").AddClick(() => Collect());
        Get<Button>("collectPanelCloseBtn").AddClick(TapAnywhere);
    }

    protected abstract IReadOnlyList<PropData> TakePrizes(); // called once, in the frame in which they are given

    protected virtual void TapAnywhere() => Collect();

    protected void Double() // after a video; the numbers on the cards stay the same
    {
        Give();
        if (IsClosing)
            return;
        _prizes = [.. _prizes.Select(static prize => prize.Twice())];
        _coins.Land();
        _coins = CoinFlight.Await(_prizes, Lifetime);
        foreach (var place in _places)
        {
            var badge = place.Named<UiNode>("Double")!;
            badge.Active = true;
            badge.Scale(0, 0.3f).From().With(Ease.OutBack);
        }
        Collect(DoubleTime);
    }

    private void Give()
    {
        foreach (var prize in _prizes)
            prize.Give();
    }

    private void AddPlace(Reward prize)
    {
        var place = (UiNode)Get("Prize").Duplicate(Get("PnlProp"));
        place.Named<Picture>("Icon")!.ShowProp(prize.Prop);
        place.Named<Label>("Text")!.Text = $"+{GiftText.Of(prize)}";
        _places.Add(place);
        place.Named<UiNode>("Card")!.Name = $"prize_{_places.Count}";
    }

    private void Collect(float delay = 0)
    {
        sceneObject.Touchable = false;
        new Timeline().CallAt(delay, () =>
        {
            _coins.Land();
            if (_places.Count > 0)
                Activities.RewardAni(_prizes, _places, FlyingCoins, most: int.MaxValue);
        }).CallAt(delay + StayTime, () =>
        {
            CloseSelf();
            HomeMessages.Refresh.Send();
        }).OwnedBy(sceneObject);
    }
}
