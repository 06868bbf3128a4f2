namespace Ternalis.UI.MineGameMain;

internal sealed class SignInGreeting : HomeGreeting
{
    public override int Order => 1;

    public override bool IsDue => MayGive && GameControl.I.IsSignInDue;

    /// <summary>The next day may begin while the player is at home.</summary>
    public override bool MayRepeat => true;

    public override void Open() => GameControl.I.RefreshSignDay_Lock();
}
