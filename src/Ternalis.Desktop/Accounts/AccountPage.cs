/*
 * Asks who is playing, either by a typed name or by a row of known players. Both ways end in
 * Choose, which stores the account in Chosen and closes the page with true, while the close button
 * closes it with false. The page doesn't change the account book; that is left to whoever opened
 * it.
 */
using Diorama.Ui;
using Ternalis.Desktop.Screens;
using Ternalis.Desktop.Servers;

namespace Ternalis.Desktop.Accounts;

internal sealed class AccountPage(AccountBook accounts) : SystemScreen("ui/desktop/accounts")
{
    private TextField _name = null!;

    public AccountRecord? Chosen { get; private set; }

    protected override void OnAdded()
    {
        _name = Root.Named<TextField>("Name")!;
        _name.Hint = Texts.Get("Login.Name");
        _name.Submitted += SignIn;
        Root.Named<Button>("BtnSignIn")!.Clicked += SignIn;
        Root.Named<Button>("BtnClose")!.Clicked += () => Close(false);

        var players = Root.Named<RowList>("Players")!;
        players.Render = (index, row) =>
        {
            row.Named<Label>("Name")!.Text = accounts.All[index].Name;
            // The index is looked up again at the click, so the list must keep its order while the
            // page is open.
            row.Named<Button>("BtnPlayer")!.Clicked += () => Choose(accounts.All[index]);
        };
        players.Count = accounts.All.Count;
        // A few players stand in the middle.
        players.Size = players.Size with { X = Math.Min(players.Size.X, players.Content.Size.X) };
        Root.State("Known")!.Page = accounts.All.Count > 0 ? "somebody" : "nobody";
        // There is nothing else to do for the first player.
        _name.HasFocus = accounts.All.Count == 0;
        Root.State("Server")!.Page = ServerHosts.KeepsAccounts ? "inside" : "outside";
    }

    private void SignIn()
    {
        // A name such as "{=}" has nothing left after Clean, and the player returns to the text
        // field.
        if (AccountBook.Clean(_name.Text) is { Length: > 0 } name)
            Choose(accounts.FindOrAdd(name));
        else
            _name.HasFocus = true;
    }

    private void Choose(AccountRecord account)
    {
        Chosen = account;
        Close(true);
    }
}
