/*
 * Forms the base of the login procedures and holds the account state that decides whether progress
 * goes to the server. The account type and the rejection flag are static, so all procedures share
 * them, while IsLogining belongs to one procedure and is copied to DataManagerPool. Subclasses
 * start in Init and receive results through the callbacks.
 */
using Diorama;

namespace Brevonet;

public abstract class ILoginProcedure
{
    private static readonly PerSession<Account> Now = new(() => new Account());

    private bool _isLogining;

    public static AccountType accountType { get => Now.Value.Type; set => Now.Value.Type = value; }

    public static bool IsLoginInvalid { get => Now.Value.IsInvalid; set => Now.Value.IsInvalid = value; } // the server has rejected the login

    /// <summary>
    /// Depends on the order of the enum's numbers: Tourist (11) and Account (12) use the server,
    /// while TryGame (1), OnlyLogin (2) and None (10) don't.
    /// </summary>
    public static bool IsUseServer => accountType > AccountType.None && !IsLoginInvalid; // progress is also stored on the server

    public bool IsLogining // nothing is sent to the server meanwhile
    {
        get => _isLogining;
        // DataManagerBase reads the pool's flag, not this field, so a change must go through the
        // setter.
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
