namespace Ternalis.UI.MineGameMain;

internal sealed class SignInGreeting : HomeGreeting
{
    public override int Order => 1;

    public override bool IsDue => MayGive && GameControl.I.IsSignInDue;

    public override bool Open()
    {
        GameControl.I.RefreshSignDay_Lock();
        return true;
    }
}
