/*
 * Plays the standard open and close animations and matches list items to data. ObjectAnim filters
 * out missing targets and passes the rest to Animate, whose task ends with the motion.
 */
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

public static class UIUtils
{
    public static Task ObjectAnim(UiNode? target, EUIAnim anim, float time, float delay = 0)
    {
        if (target.OrNull() is null)
            return Task.CompletedTask;
        if (anim is EUIAnim.FadeIn or EUIAnim.FadeOut && CLog.IsWritten(LogTAG.UI))
            CLog.UILog($"target[{target!.Name}]找到了CanvasGroup，优先使用CanvasGroup控制UI渐隐");
        return Animate(target!, anim, time, delay);
    }

    // Uses real time, because windows also open and close while the game is paused.
    private static Task Animate(UiNode target, EUIAnim anim, float time, float delay)
    {
        var motion = anim switch
        {
            EUIAnim.FadeIn => target.Fade(0, time).From(),
            EUIAnim.FadeOut => target.Fade(0, time),
            EUIAnim.ScaleIn => target.Scale(0, time).From().With(Ease.OutBack),
            EUIAnim.ScaleOut => target.Scale(0, time).With(Ease.InBack),
            _ => null,
        };
        // None and Customize have no motion, so their task is complete at once and the delay is
        // ignored.
        return motion?.After(delay).On(TimeKind.Real).Ended ?? Task.CompletedTask; // until then the element shows the first frame
    }

    /// <summary>
    /// Reuses items by index. With 3 items and 5 data, three are refreshed and create runs for
    /// indexes 3 and 4; with 5 items and 3 data, the last two are deactivated.
    /// </summary>
    public static void RefreshList<TItem, TData>(IReadOnlyList<TItem> items, IReadOnlyList<TData> datas, Action<TItem, TData>? refresh, Action<TData>? create) where TItem : UIObject
    {
        var there = items.Count;
        for (var i = 0; i < there; i++)
        {
            if (i < datas.Count)
                refresh?.Invoke(items[i], datas[i]);
            // Follows the refresh, so a reused item is filled before it appears.
            items[i].sceneObject.Active = i < datas.Count;
        }
        for (var i = there; i < datas.Count; i++)
            create?.Invoke(datas[i]);
    }
}
