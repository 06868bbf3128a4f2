using System.Globalization;
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Seven days of gifts. Today's is the player's as soon as the window opens: all that follows only shows it.</summary>
public sealed class SignUI : BaseUI
{
    public SignUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.FadeIn, EUIAnim.FadeOut);

    private static Dictionary<int, SignConfigConfig> Days => ConfigMgr.Instance.dicSignConfig;

    /// <param name="today">The gift that the player gets.</param>
    public static void Open(SignConfigConfig today) => Show<SignUI>([today]);

    public override void OpenBefore() => Pay(GetArg<SignConfigConfig>(0)!);

    public override void OnInitialized()
    {
        Get<Button>("CloseDayBtn").AddClick(CloseSelf);
        if (Days.Count == 0)
            NLogger.Log("config是空的");
        foreach (var day in Days.Values)
        {
            var item = new Sign_Item();
            item.Instantiate(Get("Sign_Item"), Get($"Day{day.id}"));
            item.SetData(day, GetArg<SignConfigConfig>(0)!);
        }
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
