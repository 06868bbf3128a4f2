namespace VyrSDK;

/// <summary>What the bridge remembers for one game.</summary>
public sealed class CashData
{
    public List<GuideCashData> StartguideCount = [];
    public List<GuideCashData> CompleteguideCount = [];

    /// <summary>Events that were to be reported once, and have been.</summary>
    public List<string> OnceReportKeys = [];

    /// <summary>1 while ads are removed.</summary>
    public int RemoveAdsState;

    public List<string> OnceReportEvent = [];
    public List<string> EventReportQueue = [];
    public List<string> EventReportFailQueue = [];
}
