using System.Numerics;

namespace Diorama.Drawing.Lean;

/// <summary>Tracks where figures in the view have moved, appeared or disappeared.</summary>
internal sealed class ChangeMap
{
    private const int Columns = 27, Rows = 48;

    // After this many frames without movement a cell counts as still.
    private const int Patience = 30;

    // Tolerance in cells, since toys that rotate in place cover slightly varying ones.
    private const int Few = 12;

    // If more cells than this are moving, nothing is refined.
    private const int Many = Columns * Rows / 4;

    // In heights of the view per second.
    private const float Fast = 0.12f;

    // If more figures than this, and more than a third of all, are fast, toys are tumbling everywhere, as at the start of a level. At its end, only the last few fly to the row.
    private const int FewFast = 10;

    // After this many frames without it they have stopped.
    private const int ShortPatience = 6;

    private const int ShadowSteps = 3;

    // Each figure has two marks, which are stored in 8 bits of alpha, where the background has 255. Levels show up to 126.
    private const int MostFigures = 127;

    // In pixels.
    private const float LeastShift = 2;

    private readonly Dictionary<Figure, Trace> _traces = [];
    private readonly List<Figure> _gone = [];
    private readonly bool[] _cells = new bool[Columns * Rows];
    private readonly long[] _moved = new long[Columns * Rows];
    private Box _latest; // in cells
    private int _reached;
    private int _fast; // figures
    private int _seen; // figures
    private int _round; // of refining
    private long _travelled;
    private long _tumbled = -ShortPatience;
    private long _frame;
    private Viewpoint _viewpoint;

    public bool IsCalm { get; private set; } // things move only in place, like rotating toys in the row, and cover little of the view
    public bool HasSettled { get; private set; } // something that moved has come to rest
    public bool IsTumbling { get; private set; } // many things move fast
    public Area? Latest { get; set; } // all changes of this frame, in fractions of the view; null: everything

    public void Begin()
    {
        _frame++;
        _reached = _fast = 0;
        _latest = Box.Nothing;
    }

    // The sun is the direction of its light. Shadows fall on the ground at height 0, possibly far away from a flying figure.
    // Returns the figure's mark, from 0 to 1. It is the other one of the two as soon as the figure has moved since the refinement started.
    public float See(Figure figure, Viewpoint viewpoint, Bounds bounds, Vector3 sun)
    {
        if (viewpoint != _viewpoint)
        {
            _viewpoint = viewpoint;
            _traces.Clear();
        }
        var trace = new Trace(_frame, Clock.AlwaysNow, figure.Node.World, (figure.Model, figure.Material, figure.Material?.Version, figure.Tint, figure.Shading));
        // Figures with Shading.Appear change in every frame, since their light pulses.
        var isKnown = _traces.TryGetValue(figure, out var before);
        var shift = isKnown ? ShiftOf(before, trace, viewpoint, bounds) : float.PositiveInfinity;
        if (shift < LeastShift && figure.Shading != Shading.Appear)
        {
            _traces[figure] = before with { Frame = _frame };
            return before.Mark / 255f;
        }

        var height = figure.CastsShadow ? MathF.Max(0, bounds.Center.Y + bounds.Size.Y / 2) : 0;
        trace = trace with { Own = BoxOf(viewpoint, bounds), Shadow = BoxOf(viewpoint, bounds with { Center = bounds.Center + sun * (height / -sun.Y) }) };
        // A toy that turns in place covers varying cells, but none of them has come to rest.
        if (isKnown && before.Place.Translation == trace.Place.Translation)
            trace = trace with { Own = trace.Own.With(before.Own), Shadow = trace.Shadow.With(before.Shadow) };
        var mark = !isKnown ? 2 * (_seen++ % MostFigures) : before.Round == _round ? before.Mark : before.Mark ^ 1;
        trace = trace with { Mark = mark, Round = _round };
        _traces[figure] = trace;
        Cover(trace);
        if (isKnown)
            Cover(before);
        if (float.IsFinite(shift) && shift > Fast * viewpoint.Screen.Y * (trace.Time - before.Time))
            _fast++;
        return mark / 255f;
    }

    public void End()
    {
        foreach (var (figure, trace) in _traces)
        {
            if (trace.Frame == _frame)
                continue;
            Cover(trace);
            _gone.Add(figure);
        }

        foreach (var figure in _gone)
            _traces.Remove(figure);
        _gone.Clear();
        Judge();
    }

    public void Clear()
    {
        Latest = null;
        Array.Clear(_cells);
        _round++;
    }

    // In pixels; infinite if the figure looks different. Toys creep a little while they come to rest. Invisible movements are ignored until they add up.
    private static float ShiftOf(in Trace before, in Trace now, Viewpoint viewpoint, Bounds bounds)
    {
        if (before.Look != now.Look)
            return float.PositiveInfinity;
        if (before.Place == now.Place)
            return 0;
        var (old, place) = (before.Place, now.Place);
        var turn = MathF.Max((RowOf(old, 0) - RowOf(place, 0)).Length() / RowOf(place, 0).Length(), (RowOf(old, 2) - RowOf(place, 2)).Length() / RowOf(place, 2).Length());
        var share = (old.Translation - place.Translation).Length() / bounds.Size.Length() + turn / 2;
        return share * viewpoint.ShareOf(bounds) * viewpoint.Screen.Y;

        static Vector3 RowOf(in Matrix4x4 place, int row) => new(place[row, 0], place[row, 1], place[row, 2]);
    }

    // In fractions of the view.
    private static Box BoxOf(Viewpoint viewpoint, Bounds bounds)
    {
        var frame = viewpoint.Frame(bounds);
        return new Box(frame.Low / viewpoint.Screen, frame.High / viewpoint.Screen);
    }

    // Covers the figure and the path of its shadow to the ground, since the shadow may fall on anything in between.
    private void Cover(in Trace trace)
    {
        for (var step = 0; step <= ShadowSteps; step++)
        {
            var share = (float)step / ShadowSteps;
            Cover(Vector2.Lerp(trace.Own.Low, trace.Shadow.Low, share), Vector2.Lerp(trace.Own.High, trace.Shadow.High, share));
        }
    }

    // With a margin, since shadows are soft.
    private void Cover(Vector2 low, Vector2 high)
    {
        var margin = (high - low) * 0.15f + new Vector2(0.5f / Columns, 0.5f / Rows);
        var (left, right) = (Column(low.X - margin.X), Column(high.X + margin.X));
        var (bottom, top) = (Row(low.Y - margin.Y), Row(high.Y + margin.Y));
        _latest = _latest.With(Cells(left, right, bottom, top));
        for (var y = bottom; y <= top; y++)
        {
            for (var cell = y * Columns + left; cell <= y * Columns + right; cell++)
            {
                if (_frame - _moved[cell] > Patience)
                    _reached++;
                (_cells[cell], _moved[cell]) = (true, _frame);
            }
        }

        static int Column(float share) => Math.Clamp((int)(share * Columns), 0, Columns - 1);
        static int Row(float share) => Math.Clamp((int)(share * Rows), 0, Rows - 1);
    }

    private void Judge()
    {
        if (_reached > Few)
            _travelled = _frame;
        if (_fast > Math.Max(FewFast, _traces.Count / 3))
            _tumbled = _frame;
        IsTumbling = !_latest.IsEmpty && _frame - _tumbled < ShortPatience;
        var (changed, moving) = (0, 0);
        for (var cell = 0; cell < _cells.Length; cell++)
        {
            if (!_cells[cell])
                continue;
            changed++;
            if (_frame - _moved[cell] <= Patience)
                moving++;
        }

        IsCalm = _frame - _travelled > Patience / 2 && moving < Many;
        HasSettled = changed - moving > Few;
        Latest = AreaOf(_latest);
    }

    private static Box Cells(int left, int right, int bottom, int top) => new(new Vector2(left, bottom), new Vector2(right + 1, top + 1));

    private static Area AreaOf(Box cells) => cells.IsEmpty ? default
        : new Area(cells.Low.X / Columns, cells.Low.Y / Rows, (cells.High.X - cells.Low.X) / Columns, (cells.High.Y - cells.Low.Y) / Rows);

    private readonly record struct Trace(long Frame, double Time, Matrix4x4 Place, (Content.Model?, Material?, int?, Rgba, Shading?) Look, Box Own = default, Box Shadow = default, int Mark = 0, int Round = 0);
}
