using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Seven days of gifts. Today's is the player's as soon as the window opens: all that follows only shows it.</summary>
public sealed class SignUI : BaseUI
{
    private CoinFlight _coins = null!;

    public SignUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.FadeIn, EUIAnim.FadeOut);

    private static Dictionary<int, SignConfigConfig> Days => ConfigMgr.Instance.dicSignConfig;

    private SignConfigConfig Today => GetArg<SignConfigConfig>(0)!;

    /// <param name="today">The gift that the player gets.</param>
    public static void Open(SignConfigConfig today) => Show<SignUI>([today]);

    public override void OpenBefore()
    {
        Today.Gift.Give();
        _coins = CoinFlight.Await([Today.Gift], Lifetime);
    }

    public override void OnInitialized()
    {
        Get<Button>("CloseDayBtn").AddClick(CloseSelf);
        if (Days.Count == 0)
            NLogger.Log("config是空的");
        foreach (var day in Days.Values)
        {
            var item = new Sign_Item();
            item.Instantiate(Get("Sign_Item"), Get($"Day{day.id}"));
            item.SetData(day, Today);
        }
    }

    /// <summary>The gift flies to its counter.</summary>
    public override void CloseBefore()
    {
        base.CloseBefore();
        if (!IsBound)
            return;
        _coins.Land();
        Models.Get<ActivityModel>().RewardAni([Today.Gift], [Get($"Day{Today.id}")]);
    }
}
