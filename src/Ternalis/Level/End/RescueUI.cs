using System.Numerics;
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI;

/// <summary>Offers to go on with a lost level for coins. A player who has too few is led to the shop and finds the same offer again afterwards.</summary>
public abstract class RescueUI : HoldingUI
{
    private const float Room = 800;

    protected RescueUI() => (UINode, OpenAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn);

    protected abstract int Price { get; }

    protected static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    protected static ViewQueneManager Popups => ViewQueneManager.Instance;

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter());
        Get<Label>("TxtPrices").Text = $"{Price}";
        Get<Button>("BtnBuy").AddClick(OnBuyClick);
        Get<Button>("BtnClose").AddClick(OnGiveUpClick);
    }

    /// <summary>Makes a row of things smaller that is wider than the window.</summary>
    protected static void FitIn(UiNode row) => row.LocalScale = new Vector3(MathF.Min(1, Room / row.Size.X));

    /// <summary>The level goes on. The window has been closed, and the coins are there.</summary>
    protected abstract void GoOn();

    protected abstract void GiveUp();

    /// <summary>Shows the same offer once more.</summary>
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
        UIAudioManager.Instance.Answer(AudioParams.AUDIO_GIVEUP);
        GiveUp();
        CloseSelf();
    }
}
