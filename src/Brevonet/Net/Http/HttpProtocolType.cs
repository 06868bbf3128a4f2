/*
 * Numbers the requests; the order matters, because HttpUrl and HttpNetAcion treat everything up to
 * LoginForcedBind as one range.
 */
namespace Brevonet;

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
