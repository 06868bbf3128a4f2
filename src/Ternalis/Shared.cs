using Brevonet;

namespace Ternalis;

/// <summary>Frequently used objects, available in every file without a prefix.</summary>
internal static class Shared
{
    public static GameModel Player => Models.Get<GameModel>();

    public static SlotItemModel Slots => Models.Get<SlotItemModel>();

    public static UIAudioManager Sounds => UIAudioManager.Instance;

    public static LangModule Texts => GameFrameEntry.GetModule<LangModule>();

    public static UIModule Windows => GameFrameEntry.GetModule<UIModule>();
}
