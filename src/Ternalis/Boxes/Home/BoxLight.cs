using Brevonet;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

// Highlights a box that is about to open by dimming everything else at home.
internal sealed class BoxLight(UiNode veil) : Component
{
    private const float FadeTime = 0.2f;
    private const float Grown = 1.18f;

    // Above the home screen's tap mask.
    private static readonly UiSort InFront = new(UiLayer.UIMain, 7);

    private UiNode? _light;
    private bool _isLeaving;

    private static ViewQueneManager Popups => ViewQueneManager.Instance;

    private UiNode Ring => (UiNode)Node;

    public void Shine() // when the last star or coin has reached the box
    {
        if (!IsAlive)
            return;
        _light = (UiNode)Assets.Now<Template>("ui/parts/boxlight")!.Create(Ring);
        _light.Index = 0;
        _light.Scale(0, FadeTime).From();
        Ring.Scale(Grown, FadeTime).With(Ease.OutBack);
    }

    protected override void OnAdded()
    {
        (Ring.Sort, Ring.Touchable) = (InFront, false);
        veil.Fade(1, FadeTime);
    }

    protected override void OnFrame(float delta)
    {
        if (_isLeaving || !Popups.IsShowing && veil.IsActiveInTree)
            return;
        _isLeaving = true;
        Routine.Run(GiveWay, Ring);
    }

    // The box's window has a background veil of its own. This one fades late, to avoid a flash between the two.
    private async Task GiveWay(CancellationToken stop)
    {
        if (Popups.Current is { } window)
            await window.Await();
        if (!IsAlive)
            return;
        veil.Fade(0, FadeTime).With(Ease.InCubic);
        _light?.Fade(0, FadeTime);
        Ring.Scale(1, FadeTime);
        await Wait.Seconds(FadeTime, stop: stop);
        (Ring.Sort, Ring.Touchable) = (null, true);
        _light?.Destroy();
        Remove();
    }
}
