using System.Numerics;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>A black cover over everything, behind which one game gives way to another. It takes all taps until it has been lifted again.</summary>
public sealed class TransitionAnima : Component
{
    private const string ObjectName = "TransitionAnimaView";
    private const int Order = 9999;
    private const float FadeTime = 0.5f;

    /// <summary>Larger than any view.</summary>
    private const float Extent = 4000;

    private static readonly PerSession<TransitionAnima?> Cover = new(() => null);

    private readonly Picture _picture;
    private TransitionAnimaType _state;
    private Tween? _fade;

    private TransitionAnima(Node view) => _picture = new Picture("imgObj", view)
    {
        Panel = "plain",
        Color = new Rgba(0, 0, 0),
        Size = new Vector2(Extent),
        Opacity = 0,
        Active = false,
    };

    public static TransitionAnima I => Cover.Value.OrNull() ?? (Cover.Value = Create());

    /// <summary>The last request.</summary>
    public static TransitionAnimaType state => Cover.Value.OrNull()?._state ?? TransitionAnimaType.None;

    /// <summary>Lifts the cover, if it lies there.</summary>
    public static void Uncover()
    {
        if (state == TransitionAnimaType.Hide)
            I.Show();
    }

    /// <summary>Uncovers the screen.</summary>
    public void Show(Action? done = null) => Change(TransitionAnimaType.Show, done);

    /// <summary>Covers the screen.</summary>
    public void Hide(Action? done = null) => Change(TransitionAnimaType.Hide, done);

    private static TransitionAnima Create()
    {
        var view = new UiNode(ObjectName, UiRoot.Of(UiLayer.System)) { Sort = new UiSort(UiLayer.System, Order) };
        return view.Add(new TransitionAnima(view));
    }

    private void Change(TransitionAnimaType state, Action? done)
    {
        if (_state == state)
        {
            // The same change is under way: the caller is told when it is done.
            if (_fade is { IsAlive: true })
                _fade.Then(() => done?.Invoke());
            else
                done?.Invoke();
            return;
        }
        if (_fade is { IsAlive: true })
        {
            // Completes the last change first, so that its callers are told, such as the next game. They may ask for another change themselves.
            _fade.End(finish: true);
            Change(state, done);
            return;
        }

        _state = state;
        var isShown = state == TransitionAnimaType.Show;
        _picture.Active = _picture.Hit = true;
        _picture.Opacity = isShown ? 1 : 0;
        _fade = _picture.Fade(isShown ? 0 : 1, FadeTime).On(TimeKind.Always).Then(() =>
        {
            done?.Invoke();
            // The callback may have asked for the other change.
            if (isShown && _state == state)
                _picture.Active = false;
        });
    }
}
