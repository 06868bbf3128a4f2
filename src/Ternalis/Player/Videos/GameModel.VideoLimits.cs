/*
 * Offers the limits on watching videos to the rest of the game and leaves the counting to
 * VideoLimits; a gift's key leads to the limit that applies to it.
 */
namespace Ternalis;

public sealed partial class GameModel
{
    private VideoLimits _videoLimits = null!;

    public IReadOnlyDictionary<int, VideoLimitType> giftVideoLimitDic { get; } = new Dictionary<int, VideoLimitType>(
        HelperKind.All.Where(static kind => kind.Gift is not null).Select(static kind => KeyValuePair.Create(kind.GiftKey, kind.Gift!.Value.Limit)))
    {
        [20001] = VideoLimitType.CoinGift,
        [20002] = VideoLimitType.HpGift,
    };

    public bool GetVideoLimit(VideoLimitType kind, bool perDay) => _videoLimits.Allows(kind, perDay);

    /// <summary>
    /// With reset, the count returns to 0 and delta is ignored.
    /// </summary>
    public void SetVideoLimit(VideoLimitType kind, int delta, bool perDay, bool reset = false)
    {
        if (reset)
            _videoLimits.Reset(kind, perDay);
        else
            _videoLimits.Count(kind, delta, perDay);
    }
}
