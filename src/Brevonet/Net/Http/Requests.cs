namespace Brevonet;

public interface IRequesData; // its fields are the keys of the JSON body

public sealed class RequestLogin : IRequesData
{
    public string? userId;
    public string? userCategory;
    public string? userExt;
    public string? phone;
    public string? channel; // the type of account; "0" for a guest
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
    public Dictionary<string, string> Datas = []; // the data of each model as JSON, by its key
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
