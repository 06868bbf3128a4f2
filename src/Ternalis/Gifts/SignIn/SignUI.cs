using System.Globalization;
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Seven days of gifts. Today's is the player's as soon as the window opens: all that follows only shows it.</summary>
public sealed class SignUI : BaseUI
{
    /// <summary>Coins that home counts when they arrive there.</summary>
    private int _awaited;

    public SignUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.FadeIn, EUIAnim.FadeOut);

    private static Dictionary<int, SignConfigConfig> Days => ConfigMgr.Instance.dicSignConfig;

    private static ActivityModel Activities => Models.Get<ActivityModel>();

    private SignConfigConfig Today => GetArg<SignConfigConfig>(0)!;

    private int[] Gift => [int.Parse(Today.AwardID, CultureInfo.InvariantCulture), (int)float.Parse(Today.Count, CultureInfo.InvariantCulture)];

    /// <param name="today">The gift that the player gets.</param>
    public static void Open(SignConfigConfig today) => Show<SignUI>([today]);

    public override void OpenBefore()
    {
        Pay(Today);
        _awaited = Gift is [(int)PropType.Coin, var coins] ? coins : 0;
        Activities.UnseenCoins += _awaited;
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
        _awaited = 0;
        Activities.RewardAni([new BaseConfig.ListArrayInt { datas = Gift }], [Get($"Day{Today.id}")]);
    }

    public override void Dispose()
    {
        base.Dispose();
        Activities.UnseenCoins -= _awaited;
    }

    private static void Pay(SignConfigConfig gift)
    {
        var prop = int.Parse(gift.AwardID, CultureInfo.InvariantCulture);
        if (prop == (int)PropType.HP)
            GameControl.I.ChangeTL(float.Parse(gift.Count, CultureInfo.InvariantCulture));
        else if (prop == (int)PropType.Coin)
            GameControl.I.ChangeCoin(1, int.Parse(gift.Count, CultureInfo.InvariantCulture));
        else
            GameControl.I.AddProp(prop, int.Parse(gift.Count, CultureInfo.InvariantCulture));
    }
}
