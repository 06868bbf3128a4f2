namespace Brevonet;

/// <summary>A request that got no answer.</summary>
public readonly record struct LostRequest(string? Error, string? Address);

/// <summary>The framework's own messages for games, with what they carry.</summary>
public static class FrameMessages
{
    /// <summary>A window begins to close, and a moment later is gone.</summary>
    public static readonly Message<BaseUI?> WindowCloses = new(GlobalEventType.GF_CloseBefore);
    public static readonly Message WindowClosed = new(GlobalEventType.CloseUI);

    public static readonly Message VolumeChanged = new(GlobalEventType.GlobalVolumeChange);

    /// <summary>The way out of a game: it is asked to end, reports its end, and is over.</summary>
    public static readonly Message Leave = new(GlobalEventType.ReadyExitGame);
    public static readonly Message Leaving = new(GlobalEventType.MineGameExitLogic);
    public static readonly Message Left = new(GlobalEventType.ExitGame);

    /// <summary>A tester has asked for his tools.</summary>
    public static readonly Message TestModeChanged = new(GlobalEventType.AppChangeTestMode);

    public static readonly Message<LostRequest> RequestLost = new(GlobalEventType.HttpWebRequestError);

    /// <summary>A server has refused something: the code and the text.</summary>
    public static readonly Message<object[]> Refused = new(GlobalEventType.HttpServerErrorCode);

    /// <summary>Milliseconds.</summary>
    public static readonly Message<object[]> ServerTime = new(GlobalEventType.ReceiveServerTime);

    public static readonly Message<ResponseLoginInfo.Data?> LoggedIn = new(GlobalEventType.ReceiveLogin);

    /// <summary>The state of an account's deletion.</summary>
    public static readonly Message<int?> LoggedOut = new(GlobalEventType.ReceiveLoginOut);

    /// <summary>The server's answer as text.</summary>
    public static readonly Message<string?> AccountBound = new(GlobalEventType.ServerBindOver);

    public static readonly Message ProgressTaken = new(GlobalEventType.LoginSynDataOver);
}
