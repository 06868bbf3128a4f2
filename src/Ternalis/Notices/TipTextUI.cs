/*
 * Stacks copies of a template node, one for each message. PushTip adds a copy, starts its routine
 * Live and moves the older ones up; Live shows the message, waits and then hides it. If there are
 * too many, PushTip also starts Hide for an older one ahead of its time. All waits use real time,
 * so messages go away even while the game is paused.
 */
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Shows the messages of <see cref="Toast"/>, at most three, with the newest at the bottom.</summary>
public sealed class TipTextUI : BaseUI
{
    private const float HideTime = 0.1f;

    // Includes messages that are fading out, so that new ones don't overlap them.
    private readonly List<UiNode> _tips = [];

    private UiNode _template = null!;

    public TipTextUI() => UINode = EUINode.UITip;

    public override void InitializeComponent() => _template = Get("objTip");

    public override void OnInitialized()
    {
        sceneObject.Sort = new UiSort(UiLayer.Top, 0);
        NLogger.Log("[TipTextUI] Awake");
    }

    public void PushTip(string key)
    {
        // The message is lost in this case; nothing stores it for later.
        if (!IsBound || IsClosing)
            return;
        var tip = (UiNode)_template.Duplicate(sceneObject);
        UILangText.Of(tip.First<Label>()!).Key = key;
        _tips.Add(tip);
        Routine.Run(stop => Live(tip, stop), tip);
        // Only one message has to go: older ones are already fading.
        if (_tips.Count > TipControl.tipMaxCount && _tips[^(TipControl.tipMaxCount + 1)] is var oldest)
            Routine.Run(stop => Hide(oldest, stop), oldest);
        MakeRoom();
    }

    private async Task Live(UiNode tip, CancellationToken stop)
    {
        TipControl.I.PlayTipAnima(tip, GetArg<TipAnima>(0), ShowUIType.ShowIn, TipControl.animaInTime);
        // Counted from the start of the animation: 0.3 + 2.5 = 2.8 seconds, followed by 0.1 for
        // hiding.
        await Wait.Seconds(TipControl.animaInTime + TipControl.stayTime, TimeKind.Real, stop);
        await Hide(tip, stop);
    }

    private async Task Hide(UiNode tip, CancellationToken stop)
    {
        TipControl.I.PlayTipAnima(tip, GetArg<TipAnima>(1), ShowUIType.ShowOut, HideTime);
        await Wait.Seconds(HideTime, TimeKind.Real, stop);
        _tips.Remove(tip);
        tip.Destroy();
    }

    private void MakeRoom()
    {
        // Leaves out the last one, as the newest message stays at the template's place.
        for (var i = 0; i < _tips.Count - 1; i++)
        {
            // Counts places from the bottom: with three messages and a height of 60, the first
            // goes 120 above the template and the second 60.
            var height = _template.Spot.Y + (_tips.Count - 1 - i) * _template.Size.Y;
            _tips[i].MoveSpot(_template.Spot with { Y = height }, TipControl.animaInTime).On(TimeKind.Real);
        }
    }
}
