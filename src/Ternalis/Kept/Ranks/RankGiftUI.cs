/*
 * Hands the player three gifts from a chest for a place in the rank list. OpenBefore turns the
 * arguments into _rewards and gives them at once. OnInitialized then builds one slot per reward
 * and times the opening of the chest. A click on BuyBtn only plays the flying coins and props and
 * closes the window a little later. With any other number of gifts _rewards stays empty, so no
 * slot is made.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

public sealed class RankGiftUI : BaseUI
{
    private const float ChestTime = 0.8f;
    private const float FlightTime = 0.2f;
    private const float Farewell = 2;
    private const int Places = 3;

    private IReadOnlyList<Reward> _rewards = [];
    private CoinFlight _coins = null!;

    public RankGiftUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public static RankGiftUI Open(List<PropData> rewards, int place) => Show<RankGiftUI>([rewards, place]);

    public override void OpenBefore()
    {
        // A valid reward has a gift for each slot. Otherwise the chest stays closed.
        if (GetArg<List<PropData>>(0) is { Count: Places } rewards)
            _rewards = rewards.ConvertAll(static reward => new Reward((PropType)reward.PropId, reward.Count));
        // Giving the gifts here and not in OnClaimClick means that they don't depend on a click.
        foreach (var reward in _rewards)
            reward.Give();
        _coins = CoinFlight.Await(_rewards, Lifetime);
    }

    public override void OnInitialized()
    {
        Get<Label>("Tip").Text = Texts.Get("leaderboard").Replace("XX", $"{GetArg<int>(1)}", StringComparison.Ordinal);
        Get<Button>("BuyBtn").AddClick(OnClaimClick);
        if (_rewards.Count == 0)
            return;
        CloseOthers();
        foreach (var reward in _rewards)
            ShowReward(reward);
        new Timeline().CallAt(ChestTime, PlayOpen).OwnedBy(sceneObject);
    }

    private static void CloseOthers()
    {
        Windows.Close<DayGiftUI>();
        Windows.Close<NormalGiftUI>();
        Windows.Close<GameReadyUI>();
        Windows.Close<CollecBoxUI>();
        Windows.Close<Mask_OpenBoxUI>();
    }

    private void ShowReward(Reward reward)
    {
        var slot = (UiNode)Get("Prop").Duplicate(Get("Props"));
        slot.Named<Picture>("Icon")!.ShowProp(reward.Prop);
        slot.Named<Label>("Count")!.Text = $"+{reward.Count}";
    }

    private void PlayOpen()
    {
        sceneObject.State("Lid")!.Page = "open";
        Sounds.Play(AudioParams.AUDIO_Open_Chest);
        foreach (var card in Get("Props").Children.OfType<UiNode>().Select(slot => slot.Named<UiNode>("Card")!))
        {
            // The cards already lie in their slots. From makes these values the start, so the
            // cards fly out of the chest and grow.
            card.Move(Get("Chest").Middle, FlightTime).From();
            card.Scale(0.1f, FlightTime).From();
        }
    }

    private void OnClaimClick()
    {
        // A second click would play the effects again while the window waits two seconds to close.
        Get<Button>("BuyBtn").Interactable = false;
        _coins.Land();
        // Zip pairs by position, which fits because ShowReward added the slots in the order of
        // _rewards. At most three pieces fly per reward: a count of 50 sends 3, a count of 2 sends
        // 2.
        foreach (var (reward, slot) in _rewards.Zip(Get("Props").Children.OfType<UiNode>()))
            if (reward.Prop == PropType.Coin)
                GameControl.I.SendCoins(Math.Min(3, reward.Count), reward.Count, slot.Middle, GameControl.I.CoinPos);
            else if (Player.propDic.TryGetValue((int)reward.Prop, out var path))
                GameControl.I.PlayStarEffect(path, Math.Min(3, reward.Count), null, slot.Middle, GameControl.I.CoinPos, reward.Count);
        new Timeline().CallAt(Farewell, CloseSelf).OwnedBy(sceneObject);
    }
}
