namespace Ternalis;

// A helper's fixed data that isn't in its row of PropsConfig. Its effect on the board is in "Match/Props".
// Flight is a layout below "prefabs". Video and Gift are videos for a pack and for a small bundle, with their ids in VideoBtnConfig. Title is a key
// of the language table. Offer is the one for when the helper runs out. Cloud is the skin of the cloud that carries it across the board.
internal sealed record HelperKind(PropType Prop, string Flight, int Video, VideoLimitType Limit, string Title = "", BundleType? Offer = null,
    (int Video, VideoLimitType Limit)? Gift = null, string? Cloud = null, HelperKind.Moment? FreeUntil = null)
{
    public static readonly HelperKind[] All =
    [
        new(PropType.MAGNET, "Fly/Magnet", 1006, VideoLimitType.Magnet, "Magnet Bundle", BundleType.MAGNET, (1023, VideoLimitType.MagnetGift), "003", static data => ref data.magnetTime),
        new(PropType.CLOCK, "Fly/Clock", 1005, VideoLimitType.Clock, "Stopwatch Bundle", BundleType.CLOCK, (1024, VideoLimitType.ClockGift), "005", static data => ref data.clockTime),
        new(PropType.ICE, "Fly/Ice", 1008, VideoLimitType.Clock), // it shares the stopwatch's limit
        new(PropType.NOTICE, "Fly/Notice", 1007, VideoLimitType.Notice, "Hint Bundle", BundleType.NOTICE, (1025, VideoLimitType.NoticeGift), "002", static data => ref data.noticeTime),
        new(PropType.BACK, "Fly/Back", 1012, VideoLimitType.Back, "Undo Bundle", BundleType.BACK, (1026, VideoLimitType.BackGift), null, static data => ref data.backTime),
        new(PropType.Fan, "Fly/Reform", 1019, VideoLimitType.Reform, "Fan Bundle", BundleType.Fan, (1027, VideoLimitType.FanGift), "001", static data => ref data.fanTime),
        new(PropType.Thunder, "Fly/Thunder", 1020, VideoLimitType.Thunder, "Lightning Bundle", BundleType.Thunder, (1028, VideoLimitType.ThunderGift), null, static data => ref data.thunderTime),
    ];

    public delegate ref DateTime Moment(TimeData data);

    public int GiftKey => 30000 + (int)Prop % 1000; // 30006 for 3006

    public static HelperKind? Find(PropType prop) => Array.Find(All, kind => kind.Prop == prop);

    // All kinds of offers have the helpers in the same order. The first one is the magnet's.
    public BundleType? OfferFrom(BundleType first) => Offer - BundleType.MAGNET + first;
}
