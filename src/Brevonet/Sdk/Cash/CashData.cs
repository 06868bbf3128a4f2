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

    /// <summary>When ads come back, in Unix seconds; 0: not known, the greatest number: never.</summary>
    public long RemoveAdsUntil;

    public List<string> OnceReportEvent = [];
    public List<string> EventReportQueue = [];
    public List<string> EventReportFailQueue = [];

    /// <summary>How often a guide was seen; a new one begins with 0.</summary>
    public static GuideCashData? GetGuideCashData(int guideId, List<GuideCashData>? list)
    {
        if (list?.Find(guide => guide.guideId == guideId) is { } known)
            return known;
        var added = new GuideCashData { guideId = guideId };
        list?.Add(added);
        return list is null ? null : added;
    }
}
