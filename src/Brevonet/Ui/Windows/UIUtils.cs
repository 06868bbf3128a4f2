using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

public static class UIUtils
{
    /// <summary>Moves an element as a window comes or goes. The task completes when it is there.</summary>
    public static Task ObjectAnim(UiNode? target, EUIAnim anim, float time) => target.OrNull() is null ? Task.CompletedTask : anim switch
    {
        EUIAnim.FadeIn => target!.Fade(0, time).From().Ended,
        EUIAnim.FadeOut => target!.Fade(0, time).Ended,
        EUIAnim.ScaleIn => target!.Scale(0, time).From().With(Ease.OutBack).Ended,
        EUIAnim.ScaleOut => target!.Scale(0, time).With(Ease.InBack).Ended,
        _ => Task.CompletedTask,
    };
}
