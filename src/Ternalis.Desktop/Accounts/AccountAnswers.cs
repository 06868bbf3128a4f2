using Diorama;
using Ternalis.Desktop.Screens;
using VyrSDK;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Accounts;

/// <summary>Players sign in with a name. The game's account server keeps their progress.</summary>
internal static class AccountAnswers
{
    public static void Add(AccountBook accounts)
    {
        Answer("showLogin", () => true);
        Answer("loginComStatic", (int inOrOut) => SignIn(accounts).Watch("account"));

        // Phones offer a second kind of account, which doesn't exist on a desktop.
        Answer("serverLoginAppStatic", Refuse);
        Answer("serverLoginAppOtherTypeStatic", (int atype) => Refuse());
        Answer("serverNoUiLoginAppStatic", (string atype, string openId, string unionPassword) => Refuse());
    }

    private static async Task SignIn(AccountBook accounts)
    {
        var page = new AccountPage(accounts);
        if (!await SystemScreen.Ask(page) || page.Chosen is not { } account)
        {
            SDKMessage.Send("loginCallback", """{"code":0,"userInfo":""}""");
            return;
        }
        accounts.PutFirst(account);
        SDKMessage.Send("loginCallback", $$"""{"code":1,"userInfo":"{userId={{account.Id}}, userName={{account.Name}}, type=1}"}""");
    }

    private static void Refuse() => SDKMessage.Send("serverLoginResultCallBack", """{"type":0}""");
}
