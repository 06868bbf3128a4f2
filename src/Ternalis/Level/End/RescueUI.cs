using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI;

/// <summary>Offers to continue a lost level for coins. Without enough, the shop opens, and the same offer returns afterwards.</summary>
public abstract class RescueUI : HoldingUI
{
    protected RescueUI() => (UINode, OpenAnim, AwaitsRest) = (EUINode.UIPopup, EUIAnim.ScaleIn, true);

    protected abstract int Price { get; }

    // The buttons lie above the toys that the player was tapping.
    protected override double LongestWait => double.PositiveInfinity;

    protected static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    protected static ViewQueneManager Popups => ViewQueneManager.Instance;

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter());
        Get<Label>("TxtPrices").Text = $"{Price}";
        Get<Button>("BtnBuy").AddClick(OnBuyClick);
        Get<Button>("BtnClose").AddClick(OnGiveUpClick);
    }

    protected abstract void GoOn(); // the window is closed and the player has enough coins

    protected abstract void GiveUp();

    protected abstract void Reopen();

    private void OnBuyClick()
    {
        if (Player.Coins >= Price)
        {
            CloseSelf();
            GoOn();
            return;
        }
        Toast.Instance.Refuse("Lack of gold");
        if (Player.GetNeiGouModel())
            return;
        Little_ShopUI.Open(Reopen);
        CloseSelf();
    }

    private void OnGiveUpClick()
    {
        Sounds.Answer(AudioParams.AUDIO_GIVEUP);
        GiveUp();
        CloseSelf();
    }
}
