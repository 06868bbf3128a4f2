/*
 * Passes short messages to the window that displays them, and supplies that window with its
 * limits, times and animations. ShowTip starts Push, which finds or opens TipTextUI, waits for it
 * and hands over the key. TipTextUI then calls back into PlayTipAnima whenever a message comes or
 * goes.
 */
using System.Numerics;
using System.Reflection;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis;

/// <summary>Shows the short messages of <see cref="Toast"/> in <see cref="TipTextUI"/>. All times are seconds.</summary>
public sealed class TipControl : ControlBase<TipControl>
{
    public static int tipMaxCount => 3;
    public static float stayTime => 2.5f;
    public static float animaInTime => 0.3f;
    public static float animaOutTime => 0.3f;

    public TipAnima DefaultTipAnima { get; set; }

    public void ShowTip(string key, TipAnima show = default, TipAnima hide = default) => Push(key).Watch(key); // always fades in and out

    public void ShowToolkitTip(string key, TipAnima show = default, TipAnima hide = default) => ShowTip(key, show, hide);

    public void CloseTips() { }

    /// <summary>
    /// A pair without a case, such as TipAnima_None, creates no tween and leaves the message as it
    /// is.
    /// </summary>
    public void PlayTipAnima(UiNode tip, TipAnima kind, ShowUIType type, float seconds)
    {
        var tween = (kind, type) switch
        {
            (TipAnima.TipAnima_Scale, ShowUIType.ShowIn) => Grow(tip, Vector3.Zero),
            (TipAnima.TipAnima_ScaleX, ShowUIType.ShowIn) => Grow(tip, Vector3.UnitY + Vector3.UnitZ),
            (TipAnima.TipAnima_ScaleY, ShowUIType.ShowIn) => Grow(tip, Vector3.UnitX + Vector3.UnitZ),
            (TipAnima.TipAnima_Alpha, ShowUIType.ShowIn) => tip.Fade(0, seconds).From(),
            (TipAnima.TipAnima_Scale, ShowUIType.ShowOut) => tip.Scale(0, seconds),
            (TipAnima.TipAnima_ScaleX, ShowUIType.ShowOut) => tip.ScaleAxis(0, 0, seconds),
            (TipAnima.TipAnima_ScaleY, ShowUIType.ShowOut) => tip.ScaleAxis(1, 0, seconds),
            (TipAnima.TipAnima_Alpha, ShowUIType.ShowOut) => tip.Fade(0, seconds),
            _ => null,
        };
        tween?.On(TimeKind.Real); // messages also fade while the game is paused

        Tween Grow(UiNode node, Vector3 from)
        {
            // Set at once, so that the message isn't seen at full size first. For TipAnima_ScaleX
            // it starts at (0, 1, 1).
            node.LocalScale = from;
            return node.Scale(Vector3.One, seconds);
        }
    }

    /// <summary>Creates a shallow copy, despite the name.</summary>
    public static T DeepCopyByReflection<T>(T value)
    {
        if (value is null or string or ValueType)
            return value;
        // Needs a public parameterless constructor, or this throws. Whatever the constructor sets
        // is overwritten below.
        var copy = Activator.CreateInstance(value.GetType())!;
        // Climbs through the base types because GetFields leaves out their private fields.
        // DeclaredOnly keeps inherited ones from being copied twice. Objects in the fields are
        // shared with the source.
        for (var type = value.GetType(); type is not null; type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                field.SetValue(copy, field.GetValue(value));
        return (T)copy;
    }

    private static async Task Push(string key)
    {
        var windows = Windows;
        // The two animations become arguments 0 and 1, which TipTextUI reads for coming and going.
        var window = windows.GetUI<TipTextUI>() ?? windows.Show<TipTextUI>(TipAnima.TipAnima_Alpha, TipAnima.TipAnima_Alpha);
        // PushTip drops messages while the window isn't bound, so wait first.
        await window.Await();
        window.PushTip(key);
    }
}
