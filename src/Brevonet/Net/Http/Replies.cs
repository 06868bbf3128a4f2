/*
 * Holds the server's replies as plain data: each reply class names its own nested Data as the type
 * argument of IResponseData. Collections start empty, so they can be looped over if nothing was
 * assigned, while strings may be null and unset numbers read as 0.
 */
namespace Brevonet;

public sealed class ResponseLoginInfo : IResponseData<ResponseLoginInfo.Data>
{
    public sealed class Data
    {
        public long uid;
        public string? shortId;
        public bool isNewPlayer; // this login created the account
        public bool isDataUploaded;
        /// <summary>
        /// UserLogin takes a flag of this name, which downloads all the server's data unless
        /// offline progress is taken over.
        /// </summary>
        public bool isNewDevice;
        public string? userId;
        public string? attachment;
        public string? token;
        public string? userExt;
        public string? openId;
        public int lobby;
        public int[] haroute = [];
        public string? lobbyHost;
        public string? param;
    }
}

public sealed class ServerTimeReply : IResponseData<ServerTimeReply.Data>
{
    public sealed class Data
    {
        public long nowTime; // milliseconds since 1970, UTC
    }
}

public sealed class BindReply : IResponseData<BindReply.Data>
{
    public sealed class Data
    {
        public long uid;
        public string? userId;
        public string? token;
    }
}

public sealed class DataVersionReply : IResponseData<DataVersionReply.Data>
{
    public sealed class Data
    {
        public Dictionary<string, int> version = [];
    }
}

public sealed class PlayerDataReply : IResponseData<PlayerDataReply.Data>
{
    public sealed class Data
    {
        public Dictionary<string, string> data = []; // the data of each model as JSON, by its key
        /// <summary>
        /// Kept apart from the data, so a key may lack a version; GameDataItem uses -1 for that.
        /// </summary>
        public Dictionary<string, int> version = [];
    }
}

public sealed class OtherPlayerDataReply : IResponseData<OtherPlayerDataReply.Data>
{
    public sealed class Data
    {
        /// <summary>
        /// GetOtherPlayerData returns no request id, so this tells whose data arrived.
        /// </summary>
        public long uid;
        public Dictionary<string, string> data = [];
    }
}

public sealed class LoginOutReply : IResponseData<LoginOutReply.Data>
{
    public const int Deleted = 2; // the state of an account

    public sealed class Data
    {
        public long timeUnReg;
        public long uid;
        /// <summary>
        /// Only Deleted has a name here; any other value is a plain number.
        /// </summary>
        public int state;
        public string? userId;
    }
}

public sealed class ResponseGetAttachement : IResponseData<ResponseGetAttachement.Data>
{
    public sealed class Data
    {
        public List<UserAttachmentInfo> list = [];
    }
}

/// <summary>
/// One element of ResponseGetAttachement.Data.list; either field may be null.
/// </summary>
public sealed class UserAttachmentInfo
{
    public string? attachment;
    public string? userId;
}

public sealed class UserExistsResponse : IResponseData<UserExistsResponse.Data>
{
    public sealed class Data
    {
        /// <summary>
        /// Check exists first, because an unset uid reads as 0.
        /// </summary>
        public long uid;
        public bool exists;
    }
}

public sealed class KeysResponse : IResponseData<KeysResponse.Data>
{
    public sealed class Data
    {
        public string[] Keys = [];
    }
}

public sealed class DeviceIdResponse : IResponseData<DeviceIdResponse.Data>
{
    public sealed class Data
    {
        public string? deviceId;
    }
}
