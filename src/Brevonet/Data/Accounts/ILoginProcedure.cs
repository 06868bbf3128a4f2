using Diorama;

namespace Brevonet;

/// <summary>The game's login, as used by the framework and the account service.</summary>
public abstract class ILoginProcedure
{
    private static readonly PerSession<Account> Now = new(() => new Account());

    private bool _isLogining;

    public static AccountType accountType { get => Now.Value.Type; set => Now.Value.Type = value; }

    /// <summary>True if the server has rejected the login since.</summary>
    public static bool IsLoginInvalid { get => Now.Value.IsInvalid; set => Now.Value.IsInvalid = value; }

    /// <summary>Whether progress is also stored on the server.</summary>
    public static bool IsUseServer => accountType > AccountType.None && !IsLoginInvalid;

    /// <summary>True during a login. Nothing is sent to the server then; local files are still written.</summary>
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
