using System.Numerics;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>A black cover for the change from one game to another. It blocks all taps while it is visible.</summary>
public sealed class TransitionAnima : Component
{
    private const string ObjectName = "TransitionAnimaView";
    private const int Order = 9999;
    private const float FadeTime = 0.5f;

    // Larger than any view.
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

    public static TransitionAnimaType state => Cover.Value.OrNull()?._state ?? TransitionAnimaType.None;

    public static void Uncover()
    {
        if (state == TransitionAnimaType.Hide)
            I.Show();
    }

    public void Show(Action? done = null) => Change(TransitionAnimaType.Show, done); // fades the cover out

    public void Hide(Action? done = null) => Change(TransitionAnimaType.Hide, done); // fades the cover in

    private static TransitionAnima Create()
    {
        var view = new UiNode(ObjectName, UiRoot.Of(UiLayer.System)) { Sort = new UiSort(UiLayer.System, Order) };
        return view.Add(new TransitionAnima(view));
    }

    private void Change(TransitionAnimaType state, Action? done)
    {
        if (_state == state)
        {
            // The same change is already running; the callback runs at its end.
            if (_fade is { IsAlive: true })
                _fade.Then(() => done?.Invoke());
            else
                done?.Invoke();
            return;
        }
        if (_fade is { IsAlive: true })
        {
            // Finishes the last change first, so that its callbacks run. They may request another change themselves.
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
            // Before the callback, which may fail or request the opposite change.
            _picture.Active = !isShown;
            done?.Invoke();
        });
    }
}
