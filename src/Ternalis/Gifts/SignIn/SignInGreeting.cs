namespace Ternalis.UI.MineGameMain;

internal sealed class SignInGreeting : HomeGreeting
{
    public override int Order => 1;

    public override bool IsDue => Models.Get<GameModel>().HasPlayedGame && GameControl.I.IsSignInDue;

    public override void Open() => GameControl.I.RefreshSignDay_Lock();
}
