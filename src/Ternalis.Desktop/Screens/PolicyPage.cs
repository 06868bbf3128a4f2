/*
 * Shows one of the policy texts by switching the layout's "Page" state to the name given, until
 * the player presses OK.
 */
using Diorama.Ui;

namespace Ternalis.Desktop.Screens;

internal sealed class PolicyPage(string page) : SystemScreen("ui/desktop/policy") // "privacy" or "terms"
{
    protected override void OnAdded()
    {
        Root.State("Page")!.Page = page;
        Root.Named<Button>("BtnOk")!.Clicked += () => Close(true);
    }
}
