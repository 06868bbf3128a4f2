namespace Brevonet;

/// <summary>Marks the JSON body of a request. Its fields are the keys.</summary>
public interface IRequesData;

public sealed class RequestLogin : IRequesData
{
    public string? userId;
    public string? userCategory;
    public string? userExt;
    public string? phone;

    /// <summary>The type of account; "0" for a guest.</summary>
    public string? channel;

    public string? env;
    public string? packVersion;
    public string? deviceID;
    public string? packId;
    public string? os;
}

public sealed class RequestForcedBind : IRequesData
{
    public string? userId;
    public string? guestUserId;
}

public class RequestList : IRequesData
{
    public string[] keys = [];
}

public sealed class RequestOtherList : IRequesData
{
    public long uid;
    public string[] keys = [];
}

public class RequestSendGameData : IRequesData
{
    /// <summary>The data of each model as JSON, by its key.</summary>
    public Dictionary<string, string> Datas = [];
}

public class CutoverLoginData : IRequesData
{
    public string? userId;
    public string? guestUserId;
    public long guestUid;
    public bool keepGuestUserId;
    public string? attachment;
}

public sealed class LoginOutData : IRequesData
{
    public int mode;
    public string? userId;
}

public sealed class UploadUserExtData : IRequesData
{
    public string? userExt;
}
