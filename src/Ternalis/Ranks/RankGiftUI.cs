/*
 * Grants the rewards for a rank place and then presents them. OnInitialized gives everything to
 * the player, fills a slot for each reward and starts a timer, after which PlayOpen opens the
 * chest and lets the cards fly out. The button grants nothing: it only plays the effects and
 * closes the window.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

/// <summary>The gift for a place in last week's list. It is the player's as soon as the window opens.</summary>
public sealed class RankGiftUI : BaseUI
{
    private const float ChestTime = 0.8f;
    private const float FlightTime = 0.2f;
    private const float Farewell = 2;
    private const int Places = 3;

    private IReadOnlyList<PropData> _rewards = [];

    public RankGiftUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    /// <summary>
    /// OnInitialized reads these arguments by position, so their order must stay the same there.
    /// </summary>
    public static RankGiftUI Open(List<PropData> rewards, int place) => Show<RankGiftUI>([rewards, place]);

    public override void OnInitialized()
    {
        Get<Label>("Tip").Text = Texts.Get("leaderboard").Replace("XX", $"{GetArg<int>(1)}", StringComparison.Ordinal);
        // Connected before the check below, so that the window can be closed even without a gift.
        Get<Button>("BuyBtn").AddClick(OnClaimClick);
        // A place that pays has a gift for each slot. Anything else is no gift, and the chest stays closed.
        if (GetArg<List<PropData>>(0) is not { Count: Places } rewards)
            return;
        _rewards = rewards;
        CloseOthers();
        // All rewards are granted before the first is shown, so an error while building a slot
        // can't cost the player any of them.
        foreach (var reward in _rewards)
            Grant(reward);
        foreach (var reward in _rewards)
            ShowReward(reward);
        new Timeline().CallAt(ChestTime, PlayOpen).OwnedBy(sceneObject);
    }

    private static void CloseOthers()
    {
        var windows = Windows;
        windows.Close<DayGiftUI>();
        windows.Close<NormalGiftUI>();
        windows.Close<GameReadyUI>();
        windows.Close<CollecBoxUI>();
        windows.Close<Mask_OpenBoxUI>();
    }

    private static void Grant(PropData reward)
    {
        if (reward.PropId == (int)PropType.Coin)
            Player.CoinChange(true, reward.Count);
        else
            Player.AddProp(reward.PropId, reward.Count);
    }

    private void ShowReward(PropData reward)
    {
        // The copy of "Prop" must contain "Icon", "Count" and "Card"; the last is needed when the
        // chest opens.
        var slot = (UiNode)Get("Prop").Duplicate(Get("Props"));
        slot.Named<Picture>("Icon").SetSprite($"prop_{reward.PropId}", "prop");
        slot.Named<Label>("Count")!.Text = $"+{reward.Count}";
    }

    private void PlayOpen()
    {
        sceneObject.State("Lid")!.Page = "open";
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_Open_Chest);
        foreach (var card in Get("Props").Children.OfType<UiNode>().Select(slot => slot.Named<UiNode>("Card")!))
        {
            // The cards already lie in their slots, so the movement is given by its start: the
            // chest's middle, at a tenth of the size.
            card.Move(Get("Chest").Middle, FlightTime).From();
            card.Scale(0.1f, FlightTime).From();
        }
    }

    private void OnClaimClick()
    {
        // Disabled first, so that a second click can't repeat the effects or start another timer
        // for closing.
        Get<Button>("BuyBtn").Interactable = false;
        // Rewards and slots are paired by order, so "Props" must hold just the slots, in the order
        // of _rewards. Rewards without an entry in propDic get no effect.
        foreach (var (reward, slot) in _rewards.Zip(Get("Props").Children.OfType<UiNode>()))
            if (Player.propDic.TryGetValue(reward.PropId, out var path))
                GameControl.I.PlayStarEffect(path, Math.Min(3, reward.Count), null, slot.Middle, GameControl.I.CoinPos, reward.Count, sound: reward.PropId == (int)PropType.Coin);
        new Timeline().CallAt(Farewell, CloseSelf).OwnedBy(sceneObject);
    }
}
