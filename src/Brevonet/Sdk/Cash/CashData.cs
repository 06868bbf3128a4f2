namespace VyrSDK;

public sealed class CashData
{
    public List<GuideCashData> StartguideCount = [];
    public List<GuideCashData> CompleteguideCount = [];
    public List<string> OnceReportKeys = []; // one-time events that have been reported
    public int RemoveAdsState; // 1 while ads are removed
    public long RemoveAdsUntil; // Unix seconds; 0: unknown; the maximum: it never ends
    public List<string> OnceReportEvent = [];
    public List<string> EventReportQueue = [];
    public List<string> EventReportFailQueue = [];

    public GuideCashData? GetGuideCashData(int guideId, List<GuideCashData>? list)
    {
        if (list?.Find(guide => guide.guideId == guideId) is { } known)
            return known;
        var added = new GuideCashData { guideId = guideId };
        list?.Add(added);
        return list is null ? null : added;
    }
}
