namespace Ternalis;

/// <summary>A helper and what belongs to it beside its row in <see cref="PropsConfig"/>. What it does on the board is in "Match/Props".</summary>
/// <param name="Flight">What flies when it is given: a layout below "prefabs".</param>
/// <param name="Video">The row of <see cref="VideoBtnConfig"/> that pays a pack of it.</param>
/// <param name="Title">Of its offers: a key of the language table.</param>
/// <param name="Offer">For when it runs short. Its offers in the other hundreds have the same place.</param>
/// <param name="Gift">The video for a small bundle of it.</param>
/// <param name="Cloud">The skin of the cloud that carries it over the board.</param>
/// <param name="FreeUntil">Where the end of its free use is stored.</param>
internal sealed record HelperKind(PropType Prop, string Flight, int Video, VideoLimitType Limit, string Title = "", BundleType? Offer = null,
    (int Video, VideoLimitType Limit)? Gift = null, string? Cloud = null, HelperKind.Moment? FreeUntil = null)
{
    /// <summary>Ice has no limit of its own: it shares that of the stopwatch.</summary>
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

    /// <summary>What the gift's video is known by: 30006 for 3006.</summary>
    public int GiftKey => 30000 + (int)Prop % 1000;

    /// <summary>Null for coins, lives and other things that are no helpers.</summary>
    public static HelperKind? Find(PropType prop) => Array.Find(All, kind => kind.Prop == prop);

    /// <summary>Its offer among others of that kind.</summary>
    /// <param name="first">The magnet's.</param>
    public BundleType? OfferFrom(BundleType first) => Offer - BundleType.MAGNET + first;
}
