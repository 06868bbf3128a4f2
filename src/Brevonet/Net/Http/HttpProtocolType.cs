namespace Brevonet;

/// <summary>Ids of requests to the account and data server. Games add their own.</summary>
public enum HttpProtocolType
{
    Heart = 1,
    ServerTime,
    Login,
    UpLoadPlayerData,
    GetAllPlayerData,
    GetPlayerData,
    DeletePlayerData,
    GetOtherPlayerData,
    UploadCommonData,
    GetCommonData,
    DeleteCommonData,
    Version,
    UserIsExists,
    CutoverLogin,
    LoginOut,
    UploadUserExt,
    LoginForcedBind,
    DataUploaded,
    GetUserAttachment,
}
