namespace Ternalis;

public sealed partial class GameModel
{
    private VideoLimits _videoLimits = null!;

    /// <summary>The kind of video for each gift.</summary>
    public IReadOnlyDictionary<int, VideoLimitType> giftVideoLimitDic { get; } = new Dictionary<int, VideoLimitType>(
        HelperKind.All.Where(static kind => kind.Gift is not null).Select(static kind => KeyValuePair.Create(kind.GiftKey, kind.Gift!.Value.Limit)))
    {
        [20001] = VideoLimitType.CoinGift,
        [20002] = VideoLimitType.HpGift,
    };

    /// <summary>Resets the counts after a day, or if the table has changed.</summary>
    public void InitVideoLimit() => _videoLimits.Renew();

    /// <returns>True if another video may be offered.</returns>
    /// <inheritdoc cref="VideoLimits.Allows"/>
    public bool GetVideoLimit(VideoLimitType kind, bool perDay) => _videoLimits.Allows(kind, perDay);

    /// <param name="reset">True resets the count to 0 and ignores <paramref name="delta"/>.</param>
    public void SetVideoLimit(VideoLimitType kind, int delta, bool perDay, bool reset = false)
    {
        if (reset)
            _videoLimits.Reset(kind, perDay);
        else
            _videoLimits.Count(kind, delta, perDay);
    }
}
