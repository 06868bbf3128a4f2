/*
 * Holds the shared vocabulary of the login: the events that move its state machine, the failure
 * codes, the kinds of login and the progress steps. LoginProcedureBase fires the events, and
 * LoginEvent announces progress to listeners.
 */
using Brevonet;

namespace CommonGameModule.Login;

public static class LoginFSMEvent
{
    public const int GoCheckServerConnection = 1;
    public const int GoLoginSdk = 2;
    public const int GoCutoverLogin = 3;
    /// <summary>
    /// Comes with an SdkLoginCallBackInfo.
    /// </summary>
    public const int LoginCallback = 4;
    public const int LoginOut = 5;
    /// <summary>
    /// Comes with a bool, true if the player wants the transfer.
    /// </summary>
    public const int LoginBindResult = 6;
}

public enum LoginFailCode
{
    unknown,
    ServerConnection,
    LoginSDK,
    LoginServer,
    SynData,
    SDKCutoverLogin,
    ServerCutoverLogin,
    /// <summary>
    /// Reported for a check within 10 seconds after a failed connection; goes to
    /// FailToConnectionServer without passing LoginFail.
    /// </summary>
    CheckConnectionOften,
    NewerVersion, // see GameDataVersionMgr.IsTooNew
}

/// <summary>
/// Decides how a failed login is undone: CutoverLogin restores the former account, Login clears the
/// attempt.
/// </summary>
public enum SdkLoginType
{
    CutoverLogin, // changes to another account
    Login,
}

public enum User_LoginProgress
{
    E_CheckServerConnection_Begin,
    E_CheckServerConnection_Failed,
    E_CheckServerConnection_Success,
    E_LoginSDK_Begin,
    E_LoginSDK_Failed, // sent for every failure, whatever its step
    E_LoginSDK_Success,
    E_LoginServer_Begin,
    E_LoginServer_Failed,
    E_LoginServer_Success,
    E_Lobby_Connect,
    E_Lobby_ConnectFailed,
    E_Lobby_BeginLogin,
    E_Lobby_LoginFailed,
    E_Lobby_LoginSuccess,
}

public static class LoginEvent
{
    public const string LoginProgress = "LoginProgress";
    public const string CutOverLogin = "CutOverLogin";

    internal static readonly Message<object[]> Progress = new(LoginProgress); // the argument is the User_LoginProgress value, not its number

    internal static readonly Message ChangesAccount = new(CutOverLogin);
}

public enum OSType
{
    Android,
    IOS,
    Editor,
    Other,
}
