namespace VyrSDK;

public sealed class CheckSensitiveReult
{
    public bool IsOk; // the text may be shown to other players
}

public sealed class ThirdSensitiveCheckResult
{
    public string code = ""; // "200": the text was checked
    public string msg = "";
    public ThirdSensitiveCheckData data = new();
}

public sealed class ThirdSensitiveCheckData
{
    public string riskDescription = "";
    public string requestId = "";
    public bool levelFlag;
}
