/*
 * Holds the corners of many quads as raw bytes, with the state they share, so that they can go to
 * the GPU together. Begin comes first, as it sets the corner size that Pieces and CornersOf divide
 * and multiply by; then Cover notes the box of a shape and AddPiece makes room for its quads.
 * Figures go into Crowds instead of the bytes. Begin keeps the array and the crowds, so a batch
 * can be used again.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Diorama.Content;
using Diorama.Drawing.Figures;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Flat;

/// <summary>Shapes of one kind that the GPU draws in one call.</summary>
internal sealed class FlatBatch(GpuModels models) : IDisposable
{
    private readonly List<Box> _boxes = [];
    private Box _around;
    private byte[] _corners = new byte[4096];
    private int _cornerSize;
    private int _length;

    public FlatKind Kind { get; private set; }
    public Texture? Texture { get; private set; }
    public Crowds? Crowds { get; private set; } // only for figures
    public Box Cut { get; private set; } // for figures; empty: no clipping
    public MaskSide Side { get; private set; }
    public int Pieces => _length / _cornerSize / 4; // quads

    public void Begin(FlatKind kind, Texture? texture, Box cut, MaskSide side)
    {
        (Kind, Texture, Cut, Side) = (kind, texture, cut, side);
        _cornerSize = kind == FlatKind.Panel ? PanelCorner.Size : PictureCorner.Size;
        _boxes.Clear();
        _around = Box.Nothing;
        _length = 0;
        if (kind != FlatKind.Figures)
            return;
        Crowds ??= new Crowds(models);
        Crowds.Clear();
    }

    public bool Takes(FlatKind kind, Texture? texture, Box cut, MaskSide side) => Kind == kind && Texture == texture && Cut == cut && Side == side;

    public void Cover(Box box)
    {
        _boxes.Add(box);
        _around = _around.With(box);
    }

    /// <summary>
    /// The box around all shapes is tested first, so the list is searched only if that one is
    /// touched.
    /// </summary>
    public bool Touches(Box box)
    {
        if (!_around.Touches(box))
            return false;
        foreach (var own in CollectionsMarshal.AsSpan(_boxes))
            if (own.Touches(box))
                return true;
        return false;
    }

    public ReadOnlySpan<byte> CornersOf(int firstPiece, int count) => _corners.AsSpan(firstPiece * 4 * _cornerSize, count * 4 * _cornerSize);

    public void AddTo(ref HashCode sum)
    {
        // Figures leave no bytes here, so changed ones add the current time to make the sum
        // differ.
        sum.Add((Kind, Texture, Cut, Side));
        sum.AddBytes(_corners.AsSpan(0, _length));
        if (Kind == FlatKind.Figures && Crowds!.HaveChanged)
            sum.Add(Clock.AlwaysNow);
    }

    public void Dispose() => Crowds?.Dispose();

    public Span<T> AddPiece<T>() where T : unmanaged // a quad, whose vertices the caller fills in
    {
        var length = 4 * Unsafe.SizeOf<T>();
        // Doubling once is enough while a quad is no longer than the array. Resizing leaves the
        // old array behind, so a span from an earlier call must be filled before the next call.
        if (_length + length > _corners.Length)
            Array.Resize(ref _corners, _corners.Length * 2);
        _length += length;
        return MemoryMarshal.Cast<byte, T>(_corners.AsSpan(_length - length, length));
    }
}
