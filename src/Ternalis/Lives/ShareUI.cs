/*
 * Rewards sharing with coins, up to a daily limit, and with faster recovery of lives after enough
 * shares in a day. Share counts a share as unpaid at once and schedules Pay, which stores it and
 * gives the coins. ShowCount works with the sum of both, so the display and the limits don't wait
 * for the coins.
 */
using Brevonet;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

public sealed class ShareUI : BaseUI
{
    private const int MostShares = 10; // a day
    private const int SharesForSpeed = 3; // in a day; from then on, lives are regained faster forever
    private const float RewardDelay = 15;
    private const float ShareDelay = 1;
    private const int CoinsInFlight = 5;

    private Button _share = null!;

    // Shares whose coins are still flying. They are counted together with the coins, so an interrupted share can be repeated.
    private int _unpaid;

    public ShareUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    private int Count => Player.GetShareCount() + _unpaid;

    private static int Coins => ConfigMgr.Instance.settingConfig.Share_Coins;

    public override void OnInitialized()
    {
        _share = Get<Button>("BtnShare");
        _share.AddClick(Share);
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Label>("CoinAddCount").Text = $"+{Coins}";
        // Must come before ShowCount, which would otherwise present a speed the player already had
        // as newly won.
        if (Player.Get_Hp_Share_Speed())
            sceneObject.State("Speed")!.Page = "had";
        ShowCount();
    }

    // Gives the coins immediately if the window closes during the animation.
    public override void Dispose()
    {
        while (_unpaid > 0)
            Pay();
        base.Dispose();
    }

    private void Share()
    {
        if (Count >= MostShares)
        {
            Toast.Instance.Refuse("tomorrow");
            return;
        }
        AppUserManager.Instance.ShowShare(Texts.Get("Share Friends"), "");
        _unpaid++;
        // The button works again long before this delay ends, so several shares may be waiting,
        // each with its own call of Pay.
        TimeUtil.SequenceCallBack(RewardDelay, Pay).OwnedBy(sceneObject);
        _share.Interactable = false;
        TimeUtil.SequenceCallBack(ShareDelay, () => _share.Interactable = true).OwnedBy(sceneObject);
        ShowCount();
    }

    private void Pay()
    {
        // Moves one share from unpaid to stored. The sum stays the same, so the display needs no
        // update.
        _unpaid--;
        Player.SetShareCount(Player.GetShareCount() + 1);
        new Reward(PropType.Coin, Coins).Give();
        GameControl.I.PlayCoinAni(CoinsInFlight, Coins);
        HomeMessages.Refresh.Send();
    }

    private void ShowCount()
    {
        var count = Count;
        // Unpaid shares count here too, so the third share of a day brings the speed before its
        // coins arrive.
        if (count >= SharesForSpeed)
        {
            Player.SetGetShareHp(true);
            Player.SetHp_Share_Speed();
        }
        if (Player.Get_Hp_Share_Speed() && sceneObject.State("Speed")!.Page != "had")
            sceneObject.State("Speed")!.Page = "won";
        Get<Label>("CointCount").Text = Texts.Get("Share.Left").Replace("XX", $"<color=#1F8420>{Math.Max(0, MostShares - count)}</color>").Replace("YY", $"{MostShares}");
        // Stops at the goal: five shares still show "3/3".
        Get<Label>("HpText_White").Text = $"{Math.Min(count, SharesForSpeed)}/{SharesForSpeed}";
        Get<Gauge>("HpBar").Value = count / (float)SharesForSpeed;
    }
}
