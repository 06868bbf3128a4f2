/*
 * Gives today's sign-in gift and shows it among the gifts of the other days. OpenBefore gives the
 * gift and prepares the coin flight, OnInitialized fills one Sign_Item per row of the table, and
 * CloseBefore lands the coins and starts the reward animation from today's slot.
 */
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

// Today's gift is given as soon as the window opens; the animation only shows it.
public sealed class SignUI : BaseUI
{
    private CoinFlight _coins = null!;

    public SignUI() => (UINode, OpenAnim, CloseAnim, AwaitsRest) = (EUINode.UIPopup, EUIAnim.FadeIn, EUIAnim.FadeOut, true);

    private static Dictionary<int, SignConfigConfig> Days => ConfigMgr.Instance.dicSignConfig;

    private SignConfigConfig Today => GetArg<SignConfigConfig>(0)!;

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
            // The window needs a node named Day plus the id for each row, such as Day3 for id 3.
            item.Instantiate(Get("Sign_Item"), Get($"Day{day.id}"));
            item.SetData(day, Today);
        }
    }

    // Lets the gift fly to its counter.
    public override void CloseBefore()
    {
        base.CloseBefore();
        if (!IsBound)
            return;
        _coins.Land();
        Activities.RewardAni([Today.Gift], [Get($"Day{Today.id}")]);
    }
}
