/*
 * Shows a level or star chest whose prizes the caller has already rolled, and doubles them for a
 * watched video. Open passes the arguments and the overrides hand them to ChestUI, which gives the
 * prizes on opening unless they are paid.
 */
using Brevonet;
using Brevonet.Console;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

public sealed class CollecBoxUI : ChestUI
{
    private const int LevelVideo = 1016;
    private const int StarVideo = 1017;

    /// <summary>
    /// Read from the arguments each time, so it already works in OpenBefore. The indexes must match
    /// the order in Open.
    /// </summary>
    protected override bool IsLevelChest => GetArg<bool>(0);

    protected override bool IsPaid => GetArg<bool>(1);

    private VideoLimitType Limit => IsLevelChest ? VideoLimitType.LevelChest : VideoLimitType.StarChest;

    public static CollecBoxUI Open(bool isLevelChest, List<PropData> prizes, bool isPaid = false) => Show<CollecBoxUI>([isLevelChest, isPaid, prizes]);

    public override void OnInitialized()
    {
        base.OnInitialized();
        // Only the prizes of the guild's star race haven't been given yet.
        if (!IsPaid)
            sceneObject.State("Title")!.Page = "race";
        var video = Get<UIVideoBtn>("BtnVideo");
        video.ResetVideoBtnData(IsLevelChest ? LevelVideo : StarVideo);
        video.AddVideoPlayCallBack(OnVideoResult);
        // The video is offered only while today's limit for this kind of chest isn't used up.
        if (!Player.GetVideoLimit(Limit, perDay: true) || Player.HideVideoBtn)
            sceneObject.State("Video")!.Page = "no";
    }

    protected override IReadOnlyList<PropData> TakePrizes() => GetArg<List<PropData>>(2) ?? [];

    private void OnVideoResult(bool isWatched)
    {
        if (!isWatched)
        {
            NLogger.Log("播放未完成,什么也不发生");
            return;
        }
        NLogger.Log("播放完成");
        Player.SetVideoLimit(Limit, 1, perDay: true);
        if (Windows.GetUI<GamePlayUI>() is not null)
            Player.IsWinShowInterest = false;
        // Gives the prizes once more, so 3 of a prop become 6 in total.
        Double();
    }
}
