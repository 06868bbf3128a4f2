/*
 * Turns the calls that draw a UI tree into batches for FlatPainter. Clear starts a new collection;
 * then Place sets the transform, opacity and look for the shapes after it. A shape is measured in
 * the view, gets its batch from BatchFor and writes its quads there, mostly through ShapeWriter.
 * Between BeginMask and EndMask, shapes go to a mask's own batches; after that, they are masked by
 * it until PopMask. On the way, Note lists in Covers what reaches the sides of the view, and AddTo
 * sums up the content in a hash.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Drawing.Gpu;
using Diorama.Drawing.Lean;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>Collects the UI's shapes in few batches: a shape joins an earlier one of its kind if nothing drawn in between overlaps it.</summary>
internal sealed class FlatCanvas : Canvas, IDisposable
{
    // Brightness of Look.Lit.
    private const float LitBrightness = 1.08f;

    // In UI units. Areas that are slightly too narrow by rounding still count as full width.
    private const float Tolerance = 1;

    private readonly GpuModels _models;
    private readonly RoomSides _rooms;
    private readonly ShapeWriter _shapes = new();
    /// <summary>
    /// The first _used batches are taken, by the view or by masks. The others wait for reuse, with
    /// their arrays.
    /// </summary>
    private readonly List<FlatBatch> _pool = [];
    private readonly BranchContent _branch = new();
    private readonly List<Mask> _maskPool = [];
    private readonly Stack<Mask> _masks = [];
    /// <summary>
    /// Either Batches or, between BeginMask and EndMask, the batches of the newest mask.
    /// </summary>
    private List<FlatBatch> _target;
    private MaskSide _side;
    private int _used;
    private FlatColors _colors;
    private Look _look;
    private float _opacity;
    private float _brightness;
    /// <summary>
    /// True while GoOnBeside runs, so that pictures drawn by it don't start it again.
    /// </summary>
    private bool _isBeside;
    private bool _gleams;

    public FlatCanvas(GpuModels models, RoomSides rooms)
    {
        (_models, _rooms) = (models, rooms);
        _target = Batches;
    }

    public List<FlatBatch> Batches { get; } = [];
    public List<Mask> Masks { get; } = []; // in drawing order, before everything else
    public List<Cover> Covers { get; } = []; // what fills the view, from back to front
    public Vector2 View { get; set; } // size in UI units
    public bool EndsInWindow { get; set; } // the window is wider than the view
    public float Brightness { get; set; } = 1.5f; // of Look.Bright

    /// <summary>
    /// Without a mask there is no outside, so true is then ignored. EndMask and PopMask set it back
    /// to false.
    /// </summary>
    public override bool IsOutside { set => _side = _side with { IsOutside = value && _side.Mask != null }; }

    public ToyStamps? Stamps { get; set; } // null: 3D objects are drawn directly

    public void Clear()
    {
        // The pooled batches keep their old content here. Begin empties them when they are taken
        // again.
        Batches.Clear();
        Masks.Clear();
        Covers.Clear();
        _masks.Clear();
        _shapes.Stencil.Clear();
        (_target, _side, _used, _gleams) = (Batches, default, 0, false);
    }

    public void AddTo(ref HashCode sum) // all that is drawn, also in masks
    {
        // Going through the pool instead of Batches includes the masks, as their batches come from
        // it, too.
        for (var i = 0; i < _used; i++)
            _pool[i].AddTo(ref sum);
        // A gleam moves with the clock while its corners stay the same, so the time must change
        // the sum.
        if (_gleams)
            sum.Add(Clock.AlwaysNow);
    }

    public void Dispose()
    {
        foreach (var batch in _pool)
            batch.Dispose();
    }

    public override void Place(in Matrix4x4 place, float opacity, Look look)
    {
        (_shapes.Place, _opacity, _look) = (place, opacity, look);
        _brightness = look == Look.Bright ? Brightness : look == Look.Lit ? LitBrightness : 1;
        _colors = new FlatColors(opacity, look, _brightness);
        // Once set, this stays until Clear, as one flashing branch is enough to make the content
        // change with time.
        _gleams |= look == Look.Flash;
    }

    public override void Panel(Area area, PanelLook look, Rgba tint, PictureFill fill, Area? hole = null)
    {
        // An amount of zero hides the panel only if there is a fill; without one, the amount is
        // ignored.
        if (area.Width <= 0 || area.Height <= 0 || fill is { Kind: not FillKind.None, Amount: <= 0 })
            return;
        if (IsWide && look.IsPlain && CoversLayers(area))
            area = Widen(area);
        var color = look.Top with { R = look.Top.R * tint.R, G = look.Top.G * tint.G, B = look.Top.B * tint.B, A = look.Top.A * tint.A };
        // The widened area is noted, before the shortcut below can return.
        Note(null, area, color);
        if (look.IsOneColor && _look == Look.Plain && fill.Kind == FillKind.None && hole == null && CoversView(area))
        {
            // The full panel shader would take longer for a window's veil than for everything else in the frame with software GL.
            var flat = _colors.PackClear(color);
            // The batch can't be null: CoversView has just found that the clipped box reaches all
            // edges of the view.
            _shapes.AddArea<PictureCorner, PicturePen>(BatchFor(FlatKind.Plain, null, area)!, area, null, new PicturePen(area, default, flat, flat, default));
            return;
        }
        // The quad must have room for border and shadow, while the corner below keeps the half
        // size of the panel itself.
        var around = Grow(area, look);
        if (BatchFor(FlatKind.Panel, null, around) is not { } batch)
            return;
        var corner = new PanelCorner(new Vector2(area.Width, area.Height) / 2, look, _colors, tint, fill);
        _shapes.AddArea<PanelCorner, PanelPen>(batch, around, hole, new PanelPen(corner, area.Center));
    }

    public override void Picture(Area area, Sprite sprite, Rgba tint, PictureFill fill, Area? hole = null)
    {
        if (area.Width <= 0 || area.Height <= 0 || fill is { Kind: not FillKind.None, Amount: <= 0 })
            return;
        // This must come before the picture gets its batch, so that the sides are collected first
        // and lie behind it.
        if (IsWide && !_isBeside && _rooms.Has(sprite, out var around) && around != null && CoversLayers(area))
            GoOnBeside(around, area, tint);
        if (BatchFor(FlatKind.Picture, sprite.Texture, area) is not { } batch)
            return;
        Note(sprite, area, tint);
        var color = _colors.PackClear(tint);
        var pen = new PicturePen(area, sprite.Area, color, color, _colors.PictureState);
        // Only a partly filled circle needs a wedge. Other fills, and a full circle, are a
        // rectangle that Part cuts from the area.
        if (fill.Kind is FillKind.Clockwise or FillKind.CounterClockwise && fill.Amount < 1)
            _shapes.AddWedge(batch, area, fill, pen);
        else
            _shapes.AddArea<PictureCorner, PicturePen>(batch, fill.Part(area), hole, pen);
    }

    public override void Text(GlyphRun run)
    {
        if (run.Glyphs.Count == 0)
            return;
        // These start the wrong way round, so that the first glyph replaces both. The check above
        // makes sure that there is one.
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var glyph in run.Glyphs)
        {
            low = Vector2.Min(low, new Vector2(glyph.Area.X, glyph.Area.Y));
            high = Vector2.Max(high, new Vector2(glyph.Area.X + glyph.Area.Width, glyph.Area.Y + glyph.Area.Height));
        }

        // The box grows only towards the shadow: an offset of (2, -3) moves the low corner by (0,
        // -3) and the high one by (2, 0).
        low += Vector2.Min(run.ShadowOffset, Vector2.Zero);
        high += Vector2.Max(run.ShadowOffset, Vector2.Zero);
        if (BatchFor(FlatKind.Text, null, new Area(low.X, low.Y, high.X - low.X, high.Y - low.Y)) is not { } batch)
            return;
        // All three layers go into one batch, where quads are drawn in the order they are added:
        // shadow, outline, then the letters.
        if (run.ShadowColor.A > 0)
            AddGlyphs(batch, run, 0, run.ShadowOffset, run.ShadowColor);
        if (run.OutlineColor.A > 0 && run.OutlineWidth > 0)
            AddGlyphs(batch, run, run.OutlineWidth, Vector2.Zero, run.OutlineColor);
        AddGlyphs(batch, run, 0, Vector2.Zero, null);
    }

    public override void PushClip(Area area) => _shapes.PushClip(area);

    public override void PopClip() => _shapes.Stencil.Pop();

    public override void BeginMask()
    {
        // Masks are taken from the pool in order, so a mask's index is its position in Masks, and
        // the pool grows by one at most. FlatPainter finds the mask's picture by this index.
        if (_maskPool.Count == Masks.Count)
            _maskPool.Add(new Mask(Masks.Count));
        var mask = _maskPool[Masks.Count];
        mask.Batches.Clear();
        Masks.Add(mask);
        // The side stays as it is, so the shapes of an inner mask are themselves masked by the
        // outer one. EndMask must come before the next BeginMask, as it takes the last mask in the
        // list.
        _target = mask.Batches;
    }

    public override void EndMask()
    {
        // The stack lets PopMask return to the outer mask. A batch knows only the innermost one.
        _masks.Push(Masks[^1]);
        _side = new MaskSide(Masks[^1], false);
        _target = Batches;
    }

    public override void PopMask()
    {
        _masks.Pop();
        _side = new MaskSide(_masks.TryPeek(out var outer) ? outer : null, false);
    }

    public override void Nodes(Node branch)
    {
        // Find also fills the lists of figures and effects that the steps below use, so it must
        // run first, even if the box turns out to be empty.
        var whole = _branch.Find(branch, _shapes.Place);
        var box = _shapes.Stencil.IsOpen ? whole : whole.Within(_shapes.Stencil.Box);
        if (!box.IsEmpty)
            DrawFigures(branch, whole, box);
        // Effects don't count in the box, so they are drawn even if no figure is visible, and on
        // top of the figures.
        foreach (var effect in _branch.Effects)
            ParticlePainter.Draw(this, effect, _branch.Shift, _colors);
    }

    private void DrawFigures(Node branch, Box whole, Box seen)
    {
        // If Take returns false, the figures are drawn directly. If it returns true without a
        // picture, nothing is drawn this time.
        if (Stamps == null || !Stamps.Take(branch, _branch, whole, out var picture))
        {
            // The figures' places already lead to the view, so no further shift is needed. The
            // clipped box is enough to find overlaps.
            _branch.AddTo(BatchFor(FlatKind.Figures, null, seen).Crowds!, Matrix4x4.Identity, _opacity, _look, _brightness);
            return;
        }
        if (picture is not { } stamp)
            return;

        var before = _shapes.Place;
        // The box is already in UI units from the middle of the view, so the branch's place must
        // not be applied again.
        _shapes.Place = Matrix4x4.Identity;
        var area = new Area(whole.Low.X, whole.Low.Y, whole.High.X - whole.Low.X, whole.High.Y - whole.Low.Y);
        var color = _colors.PackClear(new Rgba(1, 1, 1));
        _shapes.AddArea<PictureCorner, PicturePen>(BatchFor(FlatKind.Picture, Stamps.Texture, seen), area, null, new PicturePen(area, stamp, color, color, _colors.PictureState));
        _shapes.Place = before;
    }

    // The middle is in UI units from that of the view. The size is that of the longer side, the angle is in radians, counter-clockwise.
    public void Particle(Sprite sprite, Vector2 middle, float size, float angle, uint color)
    {
        var before = _shapes.Place;
        // These are the sprite's x axis in the view. At a quarter turn, right is 0 and up is the
        // size, so the sprite's right side points up.
        var (up, right) = (MathF.Sin(angle) * size, MathF.Cos(angle) * size);
        _shapes.Place = new Matrix4x4(right, up, 0, 0, -up, right, 0, 0, 0, 0, 1, 0, middle.X, middle.Y, 0, 1);
        // The longer side becomes 1, which the matrix scales to the size. A sprite of 64 x 32 gets
        // an area of 1 x 0.5 around the middle.
        var sides = sprite.Size / MathF.Max(sprite.Size.X, sprite.Size.Y);
        var area = new Area(-sides.X / 2, -sides.Y / 2, sides.X, sides.Y);
        if (BatchFor(FlatKind.Picture, sprite.Texture, area) is { } batch)
            _shapes.AddArea<PictureCorner, PicturePen>(batch, area, null, new PicturePen(area, sprite.Area, color, color, default));
        _shapes.Place = before;
    }

    // Part of a line, given by its corners in UI units from the middle of the view.
    public void Piece(Texture texture, ReadOnlySpan<PictureCorner> corners)
    {
        var box = Box.Nothing;
        foreach (var corner in corners)
            box = box.With(corner.Place);
        // The corners are copied as they are, without place or clipping. There must be no more
        // than four, the room of one piece.
        corners.CopyTo(BatchFor(FlatKind.Line, texture, box).AddPiece<PictureCorner>());
    }

    // Whether the view is wider than the UI layers.
    private bool IsWide => View.X > Letterbox.UiWidth + Tolerance;

    private bool CoversLayers(Area area)
    {
        // The box is measured after clipping, so a wide area that is clipped to a narrow one
        // doesn't count.
        var (seen, edge) = (_shapes.BoxOf(area), Letterbox.UiWidth / 2 - Tolerance);
        return seen.Low.X <= -edge && seen.High.X >= edge;
    }

    private bool CoversView(Area area)
    {
        // The minimum equals the low corner only if that is at or beyond the view's corner in both
        // directions; likewise for the maximum. There is no tolerance here, and a view without a
        // size is never covered.
        var (seen, corner) = (_shapes.BoxOf(area), View / 2);
        return View != default && Vector2.Min(seen.Low, -corner) == seen.Low && Vector2.Max(seen.High, corner) == seen.High;
    }

    // Extends a full-width area to the whole view.
    private Area Widen(Area area)
    {
        var place = _shapes.Place;
        // A turned area can't be widened along x alone, and the division below needs a positive
        // scale.
        if (place.M12 != 0 || place.M11 <= 0)
            return area;
        // The view's sides in the node's own units. With a view of 2000, a scale of 2 and a shift
        // of 100, they are -550 and 450, so an area from -400 to 400 becomes 1000 wide. An area
        // that reaches further keeps its edges.
        var (left, right) = ((-View.X / 2 - place.M41) / place.M11, (View.X / 2 - place.M41) / place.M11);
        left = MathF.Min(left, area.X);
        return area with { X = left, Width = MathF.Max(right, area.X + area.Width) - left };
    }

    // Draws the picture that a narrow view shows beside it.
    private void GoOnBeside(string around, Area area, Rgba tint)
    {
        if (_rooms.Find(around) is not { } sides)
            return;
        var before = _shapes.Place;
        _isBeside = true;
        // It contains the middle, too, but less sharp. Drawn twice, the middle would also fade later than the sides.
        RoomSides.Draw(this, sides, area, tint, View.X, hole: area);
        // The shade is given the size of the view, so it must not be moved or scaled with the
        // picture.
        _shapes.Place = Matrix4x4.Identity;
        RoomSides.Shade(this, View);
        _shapes.Place = before;
        _isBeside = false;
    }

    private void Note(Sprite? picture, Area area, Rgba color)
    {
        // Nothing is noted while the view has no size, for invisible shapes, or within a mask,
        // whose shapes aren't seen themselves.
        if (View == default || color.A * _opacity <= 0 || _target != Batches)
            return;
        // An area that is slightly too small by rounding still counts as reaching the edges.
        var (seen, edge) = (_shapes.BoxOf(area), View / 2 - Vector2.One);
        // In a view of 1000 x 600, the edge is at (499, 299). A picture from -600 to -300 isn't
        // wide, but crosses the left side at -499.
        var isWide = seen.Low.X <= -edge.X && seen.High.X >= edge.X;
        if (!isWide && !Crosses(seen, -edge.X) && !Crosses(seen, edge.X))
            return;
        // A picture of a room is extended at any height. Lights are extended on one side, too, unless they are clipped.
        string? room = null;
        var goesOn = picture != null && _rooms.Has(picture, out room);
        if (isWide ? goesOn || (seen.Low.Y <= -edge.Y && seen.High.Y >= edge.Y) : goesOn && room == null && _shapes.Stencil.IsOpen)
            Covers.Add(new Cover(picture, area, _shapes.Place, color.Fade(_opacity)));
    }

    private static bool Crosses(Box seen, float side) => seen.Low.X < side && seen.High.X > side;

    private void AddGlyphs(FlatBatch batch, GlyphRun run, float grown, Vector2 shift, Rgba? color)
    {
        var flat = color == null ? 0 : _colors.PackClear(color.Value);
        foreach (var glyph in run.Glyphs)
        {
            var area = glyph.Area with { X = glyph.Area.X + shift.X, Y = glyph.Area.Y + shift.Y };
            // UI units per atlas pixel. A glyph 10 wide that takes 40 pixels in the atlas gives
            // 0.25, so an outline of 1 is 4 atlas pixels and lowers the edge by 4 / Range.
            var atlasPixel = area.Width / glyph.Glyph.Width;
            var edge = GlyphAtlas.Edge - grown / atlasPixel / GlyphAtlas.Range;
            // Without a given colour, a glyph keeps its own two, which may form a gradient from
            // top to bottom.
            var (top, bottom) = color == null ? (_colors.PackClear(glyph.Top), _colors.PackClear(glyph.Bottom)) : (flat, flat);
            _shapes.AddArea<PictureCorner, PicturePen>(batch, area, null, new PicturePen(area, glyph.Glyph, top, bottom, new Half4(_colors.Gleam, edge, 0, 0)));
        }
    }

    private static Area Grow(Area area, PanelLook look)
    {
        var blur = look.ShadowColor.A > 0 ? look.ShadowBlur : 0;
        // The extra 1 leaves a margin around the outermost part.
        var side = look.Border + blur + 1;
        if (look.Stroke > 0)
            return Grow(area, side, side, side);
        // The shadow falls downwards, so less room is needed above. With border 2, blur 10, drop 4
        // and lip 3, it is 13 at the sides, 6 above and 20 below.
        var above = look.Border + MathF.Max(blur - look.ShadowDrop - look.Lip, 0) + 1;
        return Grow(area, side, above, look.Border + look.Lip + blur + (blur > 0 ? look.ShadowDrop : 0) + 1);
    }

    private static Area Grow(Area area, float side, float above, float below) =>
        new(area.X - side, area.Y - below, area.Width + 2 * side, area.Height + above + below);

    // Null if the area is clipped completely.
    private FlatBatch? BatchFor(FlatKind kind, Texture? texture, Area area)
    {
        var box = _shapes.BoxOf(area);
        return box.IsEmpty ? null : BatchFor(kind, texture, box);
    }

    private FlatBatch BatchFor(FlatKind kind, Texture? texture, Box box)
    {
        // Figures are clipped by the GPU, so differently clipped ones need their own batches.
        var cut = kind == FlatKind.Figures && !_shapes.Stencil.IsOpen ? _shapes.Stencil.Box : Box.Nothing;
        // Joining an earlier batch means being drawn before all later ones, so the search goes
        // backwards and stops at the first batch that the shape touches. With a picture, a text
        // and a second picture of the same texture, the second joins the first unless it touches
        // the text; then it gets a new batch.
        for (var i = _target.Count - 1; i >= 0; i--)
        {
            // This is tested before the overlap, as a shape may touch others in its own batch: it
            // is added after them.
            if (_target[i].Takes(kind, texture, cut, _side))
            {
                _target[i].Cover(box);
                return _target[i];
            }

            if (_target[i].Touches(box))
                break;
        }

        if (_pool.Count == _used)
            _pool.Add(new FlatBatch(_models));
        var batch = _pool[_used++];
        _target.Add(batch);
        // Begin must come before Cover, since it drops the boxes of the batch's last use.
        batch.Begin(kind, texture, cut, _side);
        batch.Cover(box);
        return batch;
    }
}
