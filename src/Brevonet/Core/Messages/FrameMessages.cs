namespace Brevonet;

public readonly record struct LostRequest(string? Error, string? Address);

public static class FrameMessages
{
    public static readonly Message<BaseUI?> WindowCloses = new(GlobalEventType.GF_CloseBefore); // just before it is removed
    public static readonly Message WindowClosed = new(GlobalEventType.CloseUI);

    public static readonly Message VolumeChanged = new(GlobalEventType.GlobalVolumeChange);

    // The steps of leaving a game: it is asked to end, reports that it has ended, and is finished.
    public static readonly Message Leave = new(GlobalEventType.ReadyExitGame);
    public static readonly Message Leaving = new(GlobalEventType.MineGameExitLogic);
    public static readonly Message Left = new(GlobalEventType.ExitGame);
    public static readonly Message TestModeChanged = new(GlobalEventType.AppChangeTestMode); // the testing tools were requested

    public static readonly Message<LostRequest> RequestLost = new(GlobalEventType.HttpWebRequestError);

    public static readonly Message<object[]> Refused = new(GlobalEventType.HttpServerErrorCode); // the code and the text
    public static readonly Message<object[]> ServerTime = new(GlobalEventType.ReceiveServerTime); // milliseconds

    public static readonly Message<ResponseLoginInfo.Data?> LoggedIn = new(GlobalEventType.ReceiveLogin);

    public static readonly Message<int?> LoggedOut = new(GlobalEventType.ReceiveLoginOut); // the state of the account's deletion
    public static readonly Message<string?> AccountBound = new(GlobalEventType.ServerBindOver); // the server's answer

    public static readonly Message ProgressTaken = new(GlobalEventType.LoginSynDataOver);
}
