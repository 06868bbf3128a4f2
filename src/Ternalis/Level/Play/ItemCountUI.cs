/*
 * Shows reward texts that rise and fade. AddCount queues a text with its point, and the routine in
 * Begin takes one per frame and has Show animate a copy of the template. Texts queued before the
 * window is bound wait until OnInitialized starts the routine.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Rising texts such as "+20" at the start of flying rewards.</summary>
public sealed class ItemCountUI : BaseUI
{
    private const float Dip = -0.1f;
    private const float Rise = 2.1f;
    private const float FadeStart = 1;

    /// <summary>
    /// Sideways shifts for texts at the same point, so that they don't cover each other; the sixth
    /// in a row starts at 0 again.
    /// </summary>
    private static readonly float[] Offsets = [0, 1.2f, -1.2f, 2.4f, -2.4f];

    private readonly Queue<(string Text, Vector3 Point)> _waiting = [];
    private UiNode _template = null!;
    private Routine? _work;

    public ItemCountUI() => UINode = EUINode.UIMessage;

    public override void InitializeComponent() => _template = Get("Count");

    public override void OnInitialized() => Begin();

    public void AddCount(string text, float x, float y, float z)
    {
        _waiting.Enqueue((text, new Vector3(x, y, z)));
        // A running routine takes the new text from the queue itself, so only a finished or
        // missing one is started.
        if (IsBound && _work is not { IsRunning: true })
            Begin();
    }

    private void Begin() => _work = Routine.Run(async stop =>
    {
        var (point, count) = (default(Vector3), 0);
        while (_waiting.TryDequeue(out var next))
        {
            (point, count) = (next.Point, next.Point == point ? count : 0);
            Show(next.Text, point + new Vector3(Offsets[count++ % Offsets.Length], 0, 0));
            await Wait.Frame(stop, TimeKind.Real);
        }
    }, sceneObject);

    private void Show(string text, Vector3 point)
    {
        var label = (UiNode)_template.Duplicate(sceneObject);
        label.First<Label>()!.Text = text;
        label.Position = point;
        // The rise runs from 0.3 to 1.3 seconds and the fade from 1 to 1.3, so both end together
        // before the copy is destroyed.
        new Timeline()
            .At(0.1f, label.Move(point + new Vector3(0, Dip, 0), 0.2f))
            .At(0.3f, label.Move(point + new Vector3(0, Rise, 0), 1).With(Ease.Linear))
            .At(FadeStart, label.Fade(0, 0.3f))
            .Then(label.Destroy).On(TimeKind.Real);
    }
}
