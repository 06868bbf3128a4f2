namespace VyrSDK;

/// <summary>Whether a text may be shown to others.</summary>
public sealed class CheckSensitiveReult
{
    public bool IsOk;
}

/// <summary>The same as the checking service writes it.</summary>
public sealed class ThirdSensitiveCheckResult
{
    /// <summary>"200" when the text could be checked.</summary>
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
