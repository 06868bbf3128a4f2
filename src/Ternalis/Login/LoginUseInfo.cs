using Brevonet;

namespace CommonGameModule.Login;

public sealed class LoginUseInfo
{
    public long Uid;

    /// <summary>True if this login created the account.</summary>
    public bool IsNewPlayer;

    public bool IsNewDevice;
    public string? UserId;
    public string? Token;
    public string? userExt;
    public string? OpenId;
    public int[] haroute = [];
    public int Lobby;
    public string? LobbyHost;
    public string? Param;

    /// <summary>The account as stored on the device.</summary>
    public LoginUserData? sdkUserData;

    /// <summary>True for guests without an account.</summary>
    public bool IsTourist => sdkUserData?.type == LoginProcedureBase.TouristType;
}

/// <summary>The result of the device's own login.</summary>
public sealed class SdkLoginCallBackInfo
{
    /// <summary>1: success.</summary>
    public int Code;

    public string? UserData;
}

/// <summary>The server's answer to transferring a guest's progress to an account.</summary>
public sealed class ResponseCutoverLoginData : IResponseData<ResponseCutoverLoginData.Data>
{
    public sealed class Data
    {
        public long uid;
        public string? userId;
        public string? token;
        public string? param;
        public string? lobbyHost;
    }
}
