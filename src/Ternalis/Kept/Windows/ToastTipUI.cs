/*
 * Stacks floating messages, with the newest at the start position and older ones further up.
 * AddMessage takes a free row or creates one, places it through LaoutFloatingWords and starts its
 * flight. When the flight ends, the row returns to the free queue.
 */
using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Messages that float upwards in a few reused rows. The game itself uses <see cref="Toast"/>.</summary>
public sealed class ToastTipUI : BaseUI
{
    private const float RowHeight = 100;

    /// <summary>
    /// Rows whose flight has ended. A new row is created only when this is empty, so their number
    /// follows the most messages shown at once.
    /// </summary>
    private readonly Queue<TipItem> _free = [];

    // Oldest first.
    private readonly List<TipItem> _showing = [];

    private UiNode _template = null!;

    public ToastTipUI() => UINode = EUINode.UITip;

    public static ToastTipUI Open(string key) => Show<ToastTipUI>([key]);

    public override void InitializeComponent() => _template = Get("TipCloneItem");

    public override void OnInitialized()
    {
        NLogger.Log("[ToastTipUI] Awake");
        AddMessage($"{GetArg<object>(0)}");
    }

    public void AddMessage(string key)
    {
        if (!_free.TryDequeue(out var row))
        {
            row = new TipItem();
            row.Instantiate(_template, (UiNode)_template.Parent!);
        }
        LaoutFloatingWords(row);
        row.FlyTo(key, () =>
        {
            _free.Enqueue(row);
            _showing.Remove(row);
        });
    }

    /// <summary>
    /// With three rows, the oldest goes to 200, the next to 100 and the new one to 0. Rows move
    /// only when a message is added, not when one ends.
    /// </summary>
    public void LaoutFloatingWords(TipItem row)
    {
        _showing.Add(row);
        for (var i = 0; i < _showing.Count; i++)
            _showing[i].sceneObject.Spot = new Vector2(0, (_showing.Count - 1 - i) * RowHeight);
    }

    public override void CloseSelf()
    {
        NLogger.Log("CloseView");
        Sounds.Play(AudioParams.AUDIO_BUTTON_CLICK);
        base.CloseSelf();
    }
}
