namespace VyrSDK;

/// <summary>Data that the bridge stores for each game.</summary>
public sealed class CashData
{
    public List<GuideCashData> StartguideCount = [];
    public List<GuideCashData> CompleteguideCount = [];

    /// <summary>One-time events that have been reported.</summary>
    public List<string> OnceReportKeys = [];

    /// <summary>1 while ads are removed.</summary>
    public int RemoveAdsState;

    /// <summary>The end of the ad-free period in Unix seconds; 0 if unknown, the maximum value if it never ends.</summary>
    public long RemoveAdsUntil;

    public List<string> OnceReportEvent = [];
    public List<string> EventReportQueue = [];
    public List<string> EventReportFailQueue = [];

    /// <summary>The number of views of a guide. New guides start with 0.</summary>
    public static GuideCashData? GetGuideCashData(int guideId, List<GuideCashData>? list)
    {
        if (list?.Find(guide => guide.guideId == guideId) is { } known)
            return known;
        var added = new GuideCashData { guideId = guideId };
        list?.Add(added);
        return list is null ? null : added;
    }
}
