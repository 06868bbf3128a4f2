using Diorama.Ui;

namespace Ternalis.Desktop.Screens;

/// <summary>Tells what the game does with the player's data, or on what terms it is played.</summary>
/// <param name="page">"privacy" or "terms".</param>
internal sealed class PolicyPage(string page) : SystemScreen("ui/desktop/policy")
{
    protected override void OnAdded()
    {
        Root.State("Page")!.Page = page;
        Root.Named<Button>("BtnOk")!.Clicked += () => Close(true);
    }
}
