using Diorama;

namespace Brevonet;

/// <summary>The game's way of logging in, as the framework and the account service see it.</summary>
public abstract class ILoginProcedure
{
    private static readonly PerSession<Account> Now = new(() => new Account());

    private bool _isLogining;

    public static AccountType accountType { get => Now.Value.Type; set => Now.Value.Type = value; }

    /// <summary>The server has refused the login since.</summary>
    public static bool IsLoginInvalid { get => Now.Value.IsInvalid; set => Now.Value.IsInvalid = value; }

    /// <summary>Whether progress is kept on the server as well.</summary>
    public static bool IsUseServer => accountType > AccountType.None && !IsLoginInvalid;

    /// <summary>While a login runs nothing is sent to the server; local files are written as ever.</summary>
    public bool IsLogining
    {
        get => _isLogining;
        set
        {
            _isLogining = value;
            DataManagerPool.SetGlobalStorageDisabled(value);
        }
    }

    public virtual void LoginInvalid() { }

    public virtual void SdkLinginOutCallBack() { }

    public virtual void LoginInvalid(int code) { }

    public abstract void Init(string baseUrl, string appVersion);

    public abstract void loginCallback(int code, string userInfo);

    public virtual void loginCallback3p0(int type, LoginUserData? user) { }

    private sealed class Account
    {
        public AccountType Type = AccountType.None;
        public bool IsInvalid;
    }
}
