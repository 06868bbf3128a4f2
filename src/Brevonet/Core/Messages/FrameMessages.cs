namespace Brevonet;

/// <summary>A request that received no answer.</summary>
public readonly record struct LostRequest(string? Error, string? Address);

/// <summary>The framework's messages for games, with typed content.</summary>
public static class FrameMessages
{
    /// <summary>A window starts closing, and is removed soon afterwards.</summary>
    public static readonly Message<BaseUI?> WindowCloses = new(GlobalEventType.GF_CloseBefore);
    public static readonly Message WindowClosed = new(GlobalEventType.CloseUI);

    public static readonly Message VolumeChanged = new(GlobalEventType.GlobalVolumeChange);

    /// <summary>Steps of leaving a game: it is asked to end, reports that it has ended, and is finished.</summary>
    public static readonly Message Leave = new(GlobalEventType.ReadyExitGame);
    public static readonly Message Leaving = new(GlobalEventType.MineGameExitLogic);
    public static readonly Message Left = new(GlobalEventType.ExitGame);

    /// <summary>The testing tools were requested.</summary>
    public static readonly Message TestModeChanged = new(GlobalEventType.AppChangeTestMode);

    public static readonly Message<LostRequest> RequestLost = new(GlobalEventType.HttpWebRequestError);

    /// <summary>A server has refused a request: the code and the text.</summary>
    public static readonly Message<object[]> Refused = new(GlobalEventType.HttpServerErrorCode);

    /// <summary>Milliseconds.</summary>
    public static readonly Message<object[]> ServerTime = new(GlobalEventType.ReceiveServerTime);

    public static readonly Message<ResponseLoginInfo.Data?> LoggedIn = new(GlobalEventType.ReceiveLogin);

    /// <summary>The state of an account's deletion.</summary>
    public static readonly Message<int?> LoggedOut = new(GlobalEventType.ReceiveLoginOut);

    /// <summary>The server's answer as a string.</summary>
    public static readonly Message<string?> AccountBound = new(GlobalEventType.ServerBindOver);

    public static readonly Message ProgressTaken = new(GlobalEventType.LoginSynDataOver);
}
