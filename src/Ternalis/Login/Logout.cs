/*
 * Runs the deletion of an account from the window to the cleared device. Open shows the window,
 * whose last confirmation calls SendLogoutRequest. The server's answer arrives separately as the
 * message FrameMessages.LoggedOut, and only a confirmed deletion clears the data here. Clearing
 * waits while GameDataVersionMgr forbids replacing data, as it does during a level.
 */
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace CommonGameModule.Login;

/// <summary>Deletes the player's account after he has confirmed it in its window.</summary>
internal sealed class Logout : IDisposable
{
    private readonly LoginProcedureBase _procedure;
    private readonly CancellationTokenSource _end = new();
    private LoginOutUI? _window;

    // The account shown in the window. Another player may have logged in since it opened.
    private long _uid;

    public Logout(LoginProcedureBase procedure)
    {
        _procedure = procedure;
        // Listens from construction until Dispose cancels the token, whether or not a window is
        // open.
        FrameMessages.LoggedOut.ListenUntil(_end.Token, OnReceiveLoginOut);
    }

    public void Open(ResourceCollection? collection)
    {
        // A window from an earlier call is used again; otherwise one is created from the template.
        _window = _window.OrNull() ?? TemplateOf(collection ?? ResourceCollection.Load())?.Create(UiRoot.Of(UiLayer.UIMessage)).Add(new LoginOutUI());
        if (_window is null)
            return;
        // Taken anew at each opening, since SendLogoutRequest compares it with the account logged
        // in by then.
        _uid = _procedure.Uid;
        _window.Node.Active = true;
        _window.Show(SendLogoutRequest, _procedure.DescribePlayer());
    }

    public void Dispose() => _end.Cancel();

    // Returns this build's own window, or the default one.
    private static Template? TemplateOf(ResourceCollection? collection)
    {
        var own = AppSetting.IsPortrait ? collection?.LoginoutUIV : collection?.LoginoutUIH;
        // The default is used if the collection is missing or has no domain group, or if its path
        // is empty or doesn't load.
        if (collection is null or { domainGroup: DomainGroup.None } || string.IsNullOrEmpty(own) || Assets.Now<Template>(own) is not { } template)
            return Assets.Now<Template>(AppSetting.IsPortrait ? "ui/brevonet/logoutuiv" : "ui/brevonet/logoutuih");
        CLog.Log(LogTAG.Login, $"注销登录采取域名[{collection.domainGroup}]的资源[{own}]");
        return template;
    }

    private void SendLogoutRequest()
    {
        // Without a user, after a change of account or during a running login, nothing is sent and
        // the window shows the failure at once.
        if (_procedure.SdkUser is { } user && _procedure.Uid == _uid && !_procedure.IsBusy && ILoginProcedure.IsUseServer)
            HttpManager.Instance.Send(HttpProtocolType.LoginOut, new LoginOutData { userId = user.userId });
        else
            _window?.LoginOutComplete(false);
    }

    private void OnReceiveLoginOut(int? state)
    {
        if (state is null)
        {
            // The window isn't told here; its own waiting time ends in the failure page.
            CLog.Error("Login:ReceiveLoginOut参数错误");
            return;
        }
        if (state != LoginOutReply.Deleted)
            _window?.LoginOutComplete(false);
        else if (GameDataVersionMgr.Instance.MayReplace())
            Forget();
        else
            Routine.Run(ForgetAfterLevel);
    }

    // Waits for the end of the level, in case the player has started one before the answer arrived.
    private async Task ForgetAfterLevel(CancellationToken stop)
    {
        await Wait.Until(GameDataVersionMgr.Instance.MayReplace, stop, TimeKind.Always);
        Forget();
    }

    private void Forget()
    {
        // The save comes after both resets so that it stores the cleared state, and success is
        // shown last.
        GameDataVersionMgr.Instance.ForgetUser();
        _procedure.Forget();
        UserDataPrefs.OnSave();
        _window?.LoginOutComplete(true);
    }
}
