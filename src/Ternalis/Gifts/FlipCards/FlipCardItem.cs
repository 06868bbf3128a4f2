/*
 * Shows one prize card and hands out its prize. FlipCardUI calls Init with a first prize, turns
 * the card to its back, then sets the dealt prize and a price. The price page decides which way of
 * paying is offered, and the free, video and coin paths meet in TakeReward. That method gives the
 * prize once, turns the card to the front and sends Taken, on which FlipCardUI prices the
 * remaining cards.
 */
using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using static Brevonet.BaseConfig;

namespace Ternalis.UI.MineGameMain;

// The prize is given as soon as the player has paid, before the card turns over.
public sealed class FlipCardItem : BaseItem
{
    /// <summary>
    /// Seconds for half a flip, so a whole one takes 1 s.
    /// </summary>
    private const float HalfTurn = 0.5f;

    public static readonly Message Taken = new(GameEvent.RefreshFlipCard);

    private Reward _reward;
    private int _price;

    public Action<FlipCardItem>? onClick { get; set; }

    /// <summary>
    /// Set once and not reset. It stops a second grant, turns on the sound in Show and tells
    /// FlipCardUI which cards still need a price.
    /// </summary>
    public bool hasGet { get; private set; }

    public override void OnInitialized()
    {
        sceneObject.AddClick(OnCardClick);
        Get<Button>("ClickBtn").AddClick(OnFreeClick);
        Get<Button>("BuyBtn").AddClick(OnBuyClick);
        Get<UIVideoBtn>("ADBtn").AddVideoPlayCallBack(OnVideoResult);
    }

    public void Init(ListArrayInt reward, PropsConfig offer, Vector3 place) // a place in the world
    {
        sceneObject.Position = place;
        _price = offer.price;
        Get<Label>("CoinCount").Text = $"{_price}";
        SetReward(reward);
    }

    /// <summary>
    /// Called twice per card: by Init for the preview, and after the shuffle with the prize that is
    /// really given.
    /// </summary>
    public void SetReward(ListArrayInt reward)
    {
        _reward = Reward.Of(reward);
        // Unlimited lives show their minutes like a count.
        var isFreeUse = _reward.IsTime && _reward.Prop != PropType.HP;
        sceneObject.State("Kind")!.Page = _reward.Prop == Reward.CardPack ? "album" : isFreeUse ? "time" : "prop";
        if (_reward.Prop == Reward.CardPack)
        {
            // Relies on FlipCardUI having drawn the pack's cards in advance, before Init.
            ShowAlbumCard();
            return;
        }
        Get<Picture>("PropIcon").ShowProp(_reward.Prop);
        Get<Label>("PropCount").Text = isFreeUse ? "" : GiftText.Times(_reward.Amount);
        Get<Label>("InfiniteCount").Text = isFreeUse ? Models.Get<TimeModel>().GetTimeStr(_reward.Amount) : "";
    }

    public void FlipToBack(Action? done) => Flip("back", done);

    public void FlipToFront(Action? done) => Flip("front", done);

    public void SetFreeClick() => sceneObject.State("Price")!.Page = "free";

    public void SetADClick() => sceneObject.State("Price")!.Page = "video";

    public void SetBuyClick() => sceneObject.State("Price")!.Page = "coins";

    public void CloseAllBtn() => sceneObject.State("Price")!.Page = "none";

    /// <summary>
    /// Any other value leaves the current price page as it is.
    /// </summary>
    internal void SetPrice(FlipType price)
    {
        if (price == FlipType.Free)
            SetFreeClick();
        else if (price == FlipType.AD)
            SetADClick();
        else if (price == FlipType.Coin)
            SetBuyClick();
    }

    public override void Dispose()
    {
        onClick = null;
        base.Dispose();
    }

    private void ShowAlbumCard()
    {
        var (card, count) = Cards.GetLastCardGroup();
        Get<Label>("PropCount").Text = GiftText.Times(count);
        Get<Picture>("LevelIcon").SetSprite(Cards.GetCardLevel(card), "cardalbum");
        ResLoadHelper.LoadPrefab(Cards.GetCardModelName(card), info =>
        {
            // The model may arrive after the window has closed, when there is no card left to show
            // it.
            if (!IsDisposed)
                Get<ModelBox>("ModelParent").Show(info.mainObject as Template);
        });
    }

    /// <summary>
    /// Shrinks the width to zero, swaps the side while nothing can be seen, then widens the card
    /// again.
    /// </summary>
    private void Flip(string side, Action? done) => new Timeline()
        .Add(sceneObject.ScaleAxis(0, 0, HalfTurn)).Call(() => Show(side))
        .Add(sceneObject.ScaleAxis(0, 1, HalfTurn)).Call(() => done?.Invoke()).OwnedBy(sceneObject);

    private void Show(string side)
    {
        sceneObject.State("Side")!.Page = side;
        // Silent for the turn to the back after the preview, since no card has been taken by then.
        if (hasGet)
            Sounds.Play(AudioParams.AUDIO_GET_REWORD);
    }

    // Most players tap the card first, not the button below it.
    private void OnCardClick()
    {
        onClick?.Invoke(this);
        // Only a free card reacts to a tap on itself; video and coins need their own button, so a
        // stray tap spends nothing.
        if (sceneObject.State("Price")!.Page == "free")
            OnFreeClick();
    }

    private void OnFreeClick()
    {
        PlayPick();
        TakeReward();
    }

    private void OnVideoResult(bool isWatched)
    {
        if (isWatched)
            TakeReward();
        else
            NLogger.Log("视频播放未结束,什么也没有发生");
    }

    private void OnBuyClick()
    {
        PlayPick();
        if (Player.CoinChange(false, _price))
        {
            TakeReward();
            return;
        }
        Toast.Instance.Refuse("Lack of gold");
        var window = Windows.GetUI<FlipCardUI>();
        // Hidden rather than closed, because FlipCardUI.CloseSelf gives up the cards. It comes
        // back through the callback given to the shop.
        window?.SetVisible(false);
        Little_ShopUI.Open(() => window?.SetVisible(true));
    }

    private static void PlayPick() => Sounds.Play(AudioParams.AUDIO_SELECT_ITEM);

    private void TakeReward()
    {
        if (hasGet)
            return;
        // Must come before the flip and the message: Show reads it for the sound, and OnCardTaken
        // skips cards that have it when it deals the remaining prices.
        hasGet = true;
        CloseAllBtn();
        // A pack gives the cards drawn in advance, so the player receives what the card showed.
        if (_reward.Prop == Reward.CardPack)
            Cards.AddRewardByPreview();
        else
            _reward.Give();
        var coins = CoinFlight.Await([_reward], Lifetime);
        FlipToFront(() =>
        {
            coins.Land();
            sceneObject.State("Taken")!.Page = "yes";
            Activities.RewardAni([_reward], [sceneObject]);
        });
        // Sent while the card is still turning. After the last card FlipCardUI waits 3 s before
        // closing, which leaves room for the 1 s flip.
        Taken.Send();
    }
}
