/*
 * Each message is a copy of the layout's template with its own Live routine, which fades it in,
 * waits and hides it. Messages pushed before the layout is bound are kept as keys and replayed by
 * OnInitialized. The list _tips holds only the tips that aren't fading out, oldest first, and
 * MakeRoom derives each position from it.
 */
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Shows the messages of <see cref="Toast"/>: the newest lowest, the older ones above it, three at most.</summary>
public sealed class TipTextUI : BaseUI
{
    private const int MostTips = 3;
    private const float MoveTime = 0.3f;
    private const float StayTime = 2.5f;

    private readonly List<UiNode> _tips = [];
    private readonly List<string> _waiting = [];
    private UiNode _template = null!;

    public TipTextUI() => UINode = EUINode.UITip;

    public override void InitializeComponent() => _template = Get("objTip");

    public override void OnInitialized()
    {
        sceneObject.Sort = new UiSort(UiLayer.Top, 0);
        foreach (var key in _waiting)
            PushTip(key);
    }

    /// <param name="key">An id of the language table, or a text.</param>
    public void PushTip(string key)
    {
        if (!IsBound)
        {
            _waiting.Add(key);
            return;
        }

        var tip = (UiNode)_template.Duplicate(sceneObject);
        UILangText.Of(tip.First<Label>()!).Key = key;
        _tips.Add(tip);
        if (_tips.Count > MostTips)
            Hide(_tips[0]);
        // Comes after Hide has dropped the oldest tip, so that only the remaining ones are given
        // places.
        MakeRoom();
        Routine.Run(stop => Live(tip, stop), tip);
    }

    private async Task Live(UiNode tip, CancellationToken stop)
    {
        tip.Fade(0, MoveTime).From().On(TimeKind.Real);
        // The wait includes the fade-in: 0.3 + 2.5 = 2.8 seconds.
        await Wait.Seconds(MoveTime + StayTime, TimeKind.Real, stop);
        Hide(tip);
    }

    private void Hide(UiNode tip)
    {
        // Remove succeeds only once per tip, so one that was pushed out early isn't faded and
        // destroyed again when its Live routine ends.
        if (_tips.Remove(tip))
            tip.Fade(0, MoveTime).On(TimeKind.Real).Then(tip.Destroy);
    }

    private void MakeRoom()
    {
        // The last tip stays at the template's spot. With three tips of height 40, the offsets are
        // 80, 40 and 0.
        for (var i = 0; i < _tips.Count; i++)
            _tips[i].MoveSpot(_template.Spot with { Y = _template.Spot.Y + (_tips.Count - 1 - i) * _template.Size.Y }, MoveTime).On(TimeKind.Real);
    }
}
