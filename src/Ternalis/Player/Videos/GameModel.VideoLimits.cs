namespace Ternalis;

/// <summary>The player's <see cref="VideoLimits"/>.</summary>
public sealed partial class GameModel
{
    private VideoLimits _videoLimits = null!;

    /// <summary>The kind of video that belongs to a gift.</summary>
    public IReadOnlyDictionary<int, VideoLimitType> giftVideoLimitDic { get; } = new Dictionary<int, VideoLimitType>(
        HelperKind.All.Where(static kind => kind.Gift is not null).Select(static kind => KeyValuePair.Create(kind.GiftKey, kind.Gift!.Value.Limit)))
    {
        [20001] = VideoLimitType.CoinGift,
        [20002] = VideoLimitType.HpGift,
    };

    /// <summary>Counts anew when a day has passed, or the table has other kinds.</summary>
    public void InitVideoLimit() => _videoLimits.Renew();

    /// <returns>Whether another one may be offered.</returns>
    /// <inheritdoc cref="VideoLimits.Allows"/>
    public bool GetVideoLimit(VideoLimitType kind, bool perDay) => _videoLimits.Allows(kind, perDay);

    /// <param name="reset">The count goes back to 0 instead.</param>
    public void SetVideoLimit(VideoLimitType kind, int delta, bool perDay, bool reset = false)
    {
        if (reset)
            _videoLimits.Reset(kind, perDay);
        else
            _videoLimits.Count(kind, delta, perDay);
    }
}
