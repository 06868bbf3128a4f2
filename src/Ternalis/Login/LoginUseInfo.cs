using Brevonet;

namespace CommonGameModule.Login;

public sealed class LoginUseInfo
{
    public long Uid;
    public bool IsNewPlayer; // this login created the account
    public bool IsNewDevice;
    public string? UserId;
    public string? Token;
    public string? userExt;
    public string? OpenId;
    public int[] haroute = [];
    public int Lobby;
    public string? LobbyHost;
    public string? Param;
    public LoginUserData? sdkUserData; // as stored on the device

    public bool IsTourist => sdkUserData?.type == LoginProcedureBase.TouristType;
}

public sealed class SdkLoginCallBackInfo
{
    public int Code; // 1: success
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
