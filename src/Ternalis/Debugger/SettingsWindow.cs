/*
 * Lets testers resize and scale the console, and remembers its layout. Initialize loads the stored
 * values into DebuggerSystem; OnUpdate compares the current layout with them and saves what
 * differs. Dragging, sliders and the reset therefore need no saving of their own. Keys, _stored
 * and the array from Layout run in parallel: an index means the same value in all three.
 */
using Diorama;
using Diorama.Storage;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed class SettingsWindow : ScrollableDebuggerWindowBase
{
    private const float Smallest = 360; // shows the tabs and something of the page below
    private const float Margin = 20;
    private const float SmallestScale = 0.5f;
    private const float ElementHeight = 40;
    private const float LabelWidth = 90;
    private const float StepWidth = 30;
    private const float Gap = 6;

    /// <summary>
    /// The order must match Layout and the indexes in Initialize: 0 and 1 are the icon, 2 to 5 the
    /// window, 6 the scale.
    /// </summary>
    private static readonly string[] Keys =
    [
        "Debugger.Icon.X", "Debugger.Icon.Y", "Debugger.Window.X", "Debugger.Window.Y", "Debugger.Window.Width", "Debugger.Window.Height", "Debugger.Window.Scale",
    ];

    /// <summary>
    /// The values last loaded or saved, so that OnUpdate writes a preference only when its value
    /// changes.
    /// </summary>
    private readonly float[] _stored = new float[Keys.Length];

    private static DebuggerSystem Console => DebuggerSystem.I!;

    // In a small window the console is drawn smaller than this; see DebuggerSystem.Fit.
    private static float Widest => Math.Max(DebuggerSystem.DefaultWindowRect.Width, View.Width - Margin);

    /// <summary>
    /// Doesn't drop below the default height, even in a lower view. If the default is less than
    /// 980, a view 1000 high gives 1000 - 20 = 980.
    /// </summary>
    private static float Highest => Math.Max(DebuggerSystem.DefaultWindowRect.Height, View.Height - Margin);

    // Above this the console would cover the game, and its own tabs would lie out of reach.
    internal static float LargestScale => Math.Max(1, Math.Min(View.Width, View.Height) / 480f);

    public override void Initialize(params object[] args)
    {
        // The layout before loading serves as the default for keys that were never stored.
        var usual = Layout();
        for (var i = 0; i < Keys.Length; i++)
            _stored[i] = Prefs.Get(Keys[i], usual[i]);
        // Limited anew, as the view may differ from the one at saving. In a view of 720 by 1280
        // the largest scale is 720 / 480 = 1.5, so a stored 2 becomes 1.5. _stored keeps the 2, so
        // OnUpdate sees a difference and saves the limited scale.
        var scale = Math.Clamp(_stored[6], SmallestScale, LargestScale);
        Console.WindowScale = scale;
        Console.IconRect = DebuggerSystem.DefaultIconRect with { X = _stored[0], Y = _stored[1] };
        // Only the lower limits apply here; the upper ones come from Adjust when this page is
        // drawn.
        Console.WindowRect = new Area(_stored[2], _stored[3], Math.Max(_stored[4], Smallest), Math.Max(_stored[5], Smallest));
        Log.Info($"{InfoText.Of(Console.WindowRect)}");
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        var now = Layout();
        for (var i = 0; i < Keys.Length; i++)
            if (now[i] != _stored[i])
                Prefs.Set(Keys[i], _stored[i] = now[i]);
    }

    protected override void DrawScrollableContent()
    {
        BeginSection("Window Settings");
        DebugGui.BeginRow();
        DebugGui.Text("Position:", LabelWidth);
        DebugGui.Text("Drag window caption to move position.");
        DebugGui.EndRow();

        var place = Console.WindowRect;
        // Assigned on each draw, so a size outside the limits is corrected even without input.
        Console.WindowRect = place with
        {
            Width = Adjust("Width:", place.Width, 1, Smallest, Widest),
            Height = Adjust("Height:", place.Height, 1, Smallest, Highest),
        };
        Console.WindowScale = Adjust("Scale:", Console.WindowScale, 0.01f, SmallestScale, LargestScale);

        DebugGui.BeginRow();
        // Eight buttons from 0.5 to 4; steps of a half are exact in floating point, so 4 is
        // reached. A button above LargestScale sets the largest scale instead: with a limit of
        // 1.5, "2.0x" gives 1.5.
        for (var scale = SmallestScale; scale <= 4; scale += SmallestScale)
            if (DebugGui.Button($"{scale:F1}x", height: 60))
                Console.WindowScale = Math.Min(scale, LargestScale);
        DebugGui.EndRow();
        if (DebugGui.Button("Reset Layout", height: 30))
            Console.ResetLayout();
        EndSection();
    }

    private static float[] Layout()
    {
        var (icon, window) = (Console.IconRect, Console.WindowRect);
        return [icon.X, icon.Y, window.X, window.Y, window.Width, window.Height, Console.WindowScale];
    }

    /// <summary>
    /// Draws minus, slider and plus in one row and returns the new value, which the caller must
    /// assign. The clamp comes last because a step can pass the end: minus at a width of 360 gives
    /// 359, which comes back as 360.
    /// </summary>
    private static float Adjust(string label, float value, float step, float min, float max)
    {
        DebugGui.BeginRow();
        DebugGui.Text(label, LabelWidth, ElementHeight);
        if (DebugGui.HeldButton("-", StepWidth, ElementHeight))
            value -= step;
        DebugGui.Slide(label, ref value, min, max, ElementHeight, beside: StepWidth + Gap);
        if (DebugGui.HeldButton("+", StepWidth, ElementHeight))
            value += step;
        DebugGui.EndRow();
        return Math.Clamp(value, min, max);
    }
}
