using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class SignInGreeting : HomeGreeting
{
    public override int Order => 2;

    // Missing the day after a gift would restart the row of gifts.
    public override bool CanWait => TimeUtil.TheTrueDay() - Player.SignDay_Lock != 1;

    public override bool IsDue => MayGive && GameControl.I.IsSignInDue;

    public override bool Open()
    {
        GameControl.I.RefreshSignDay_Lock();
        return Windows.GetUI<SignUI>() is not null; // the table may lack the day
    }
}
