using Diorama.Ui;

namespace Ternalis.Desktop.Screens;

/// <summary>Shows the privacy policy or the terms of use.</summary>
/// <param name="page">"privacy" or "terms".</param>
internal sealed class PolicyPage(string page) : SystemScreen("ui/desktop/policy")
{
    protected override void OnAdded()
    {
        Root.State("Page")!.Page = page;
        Root.Named<Button>("BtnOk")!.Clicked += () => Close(true);
    }
}
