namespace Ternalis.UI.MineGameMain;

internal sealed class SignInGreeting : HomeGreeting
{
    public override int Order => 1;

    // Missing a day would restart the row of gifts.
    public override bool CanWait => Player.ContinuousSignDay == 0;

    public override bool IsDue => MayGive && GameControl.I.IsSignInDue;

    public override bool Open()
    {
        GameControl.I.RefreshSignDay_Lock();
        return true;
    }
}
