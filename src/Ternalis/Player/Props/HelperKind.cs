namespace Ternalis;

/// <summary>A helper's fixed data that isn't in its row of <see cref="PropsConfig"/>. Its effect on the board is in "Match/Props".</summary>
/// <param name="Flight">Layout below "prefabs" that flies to the counter.</param>
/// <param name="Video">Id in <see cref="VideoBtnConfig"/> of the video for a pack.</param>
/// <param name="Title">Title of its offers: a key of the language table.</param>
/// <param name="Offer">The offer for when it runs out. Its offers of other kinds have the same position in their group.</param>
/// <param name="Gift">The video for a small bundle.</param>
/// <param name="Cloud">Skin of the cloud that carries it across the board.</param>
/// <param name="FreeUntil">The field with the end of its free use.</param>
internal sealed record HelperKind(PropType Prop, string Flight, int Video, VideoLimitType Limit, string Title = "", BundleType? Offer = null,
    (int Video, VideoLimitType Limit)? Gift = null, string? Cloud = null, HelperKind.Moment? FreeUntil = null)
{
    /// <summary>Ice shares the stopwatch's video limit.</summary>
    public static readonly HelperKind[] All =
    [
        new(PropType.MAGNET, "Fly/Magnet", 1006, VideoLimitType.Magnet, "Magnet Bundle", BundleType.MAGNET, (1023, VideoLimitType.MagnetGift), "003", static data => ref data.magnetTime),
        new(PropType.CLOCK, "Fly/Clock", 1005, VideoLimitType.Clock, "Stopwatch Bundle", BundleType.CLOCK, (1024, VideoLimitType.ClockGift), "005", static data => ref data.clockTime),
        new(PropType.ICE, "Fly/Ice", 1008, VideoLimitType.Clock),
        new(PropType.NOTICE, "Fly/Notice", 1007, VideoLimitType.Notice, "Hint Bundle", BundleType.NOTICE, (1025, VideoLimitType.NoticeGift), "002", static data => ref data.noticeTime),
        new(PropType.BACK, "Fly/Back", 1012, VideoLimitType.Back, "Undo Bundle", BundleType.BACK, (1026, VideoLimitType.BackGift), null, static data => ref data.backTime),
        new(PropType.Fan, "Fly/Reform", 1019, VideoLimitType.Reform, "Fan Bundle", BundleType.Fan, (1027, VideoLimitType.FanGift), "001", static data => ref data.fanTime),
        new(PropType.Thunder, "Fly/Thunder", 1020, VideoLimitType.Thunder, "Lightning Bundle", BundleType.Thunder, (1028, VideoLimitType.ThunderGift), null, static data => ref data.thunderTime),
    ];

    public delegate ref DateTime Moment(TimeData data);

    /// <summary>Id of the gift's video: 30006 for 3006.</summary>
    public int GiftKey => 30000 + (int)Prop % 1000;

    /// <summary>Returns null for coins, lives and other props that aren't helpers.</summary>
    public static HelperKind? Find(PropType prop) => Array.Find(All, kind => kind.Prop == prop);

    /// <summary>Returns this helper's offer of another kind.</summary>
    /// <param name="first">The magnet's offer of that kind.</param>
    public BundleType? OfferFrom(BundleType first) => Offer - BundleType.MAGNET + first;
}
