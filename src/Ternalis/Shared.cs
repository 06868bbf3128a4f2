using Brevonet;

namespace Ternalis;

/// <summary>Frequently used objects, available in every file of the game, the desktop's program, the workbench and the tests without a prefix.</summary>
public static class Shared
{
    public static GameModel Player => Models.Get<GameModel>();

    public static ActivityModel Activities => Models.Get<ActivityModel>();

    public static CardModel Cards => Models.Get<CardModel>();

    public static GuildModel Guilds => Models.Get<GuildModel>();

    public static RingModel Rings => Models.Get<RingModel>();

    public static SlotItemModel Slots => Models.Get<SlotItemModel>();

    public static UIAudioManager Sounds => UIAudioManager.Instance;

    public static LangModule Texts => GameFrameEntry.GetModule<LangModule>();

    public static TimeModule Timers => GameFrameEntry.GetModule<TimeModule>();

    public static UIModule Windows => GameFrameEntry.GetModule<UIModule>();
}
