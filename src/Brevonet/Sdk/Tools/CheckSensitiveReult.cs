namespace VyrSDK;

/// <summary>Whether a text may be shown to other players.</summary>
public sealed class CheckSensitiveReult
{
    public bool IsOk;
}

/// <summary>The result in the format of the checking service.</summary>
public sealed class ThirdSensitiveCheckResult
{
    /// <summary>"200" if the text was checked.</summary>
    public string code = "";
    public string msg = "";
    public ThirdSensitiveCheckData data = new();
}

public sealed class ThirdSensitiveCheckData
{
    public string riskDescription = "";
    public string requestId = "";
    public bool levelFlag;
}
