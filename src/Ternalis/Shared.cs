using Brevonet;

namespace Ternalis;

/// <summary>What most of the game needs, known in every file by its bare name.</summary>
internal static class Shared
{
    public static GameModel Player => Models.Get<GameModel>();

    public static SlotItemModel Slots => Models.Get<SlotItemModel>();

    public static LangModule Texts => GameFrameEntry.GetModule<LangModule>();

    public static UIModule Windows => GameFrameEntry.GetModule<UIModule>();
}
