namespace Ternalis.UI.MineGameMain;

internal sealed class SignInGreeting : HomeGreeting
{
    public override int Order => 1;

    // Missing a day restarts the row of gifts.
    public override bool CanWait => false;

    public override bool IsDue => MayGive && GameControl.I.IsSignInDue;

    public override bool Open()
    {
        GameControl.I.RefreshSignDay_Lock();
        return true;
    }
}
