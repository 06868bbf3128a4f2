using System.Numerics;

namespace Ternalis;

/// <summary>
/// The places above the board where objects are born, in layers without end. Every other layer is shifted by half a cell,
/// so that what falls does not land straight on what lies below.
/// </summary>
/// <param name="corners">A point on the left edge of the board, one on the right, one on the near and one on the far edge.</param>
public sealed class BirthGrid(IReadOnlyList<Vector3> corners)
{
    public const float Cell = 4.5f;

    /// <summary>How much farther from each other the places of a roomy grid are.</summary>
    private const float Room = 1.2f;

    /// <summary>Left free at the far edge, and half as much at the near one.</summary>
    private const float Margin = 1.8f;

    private readonly float _left = corners[0].X;
    private readonly float _near = corners[2].Z;
    private readonly float _columns = (corners[1].X - corners[0].X) / Cell;
    private readonly float _rows = (corners[3].Z - corners[2].Z - 2 * Margin) / Cell;

    /// <param name="layer">From 0, the lowest.</param>
    public IEnumerable<Vector3> Layer(int layer)
    {
        var isShifted = layer % 2 == 0;
        var columns = isShifted ? _columns - 1 : _columns;
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < _rows; row++)
                yield return new Vector3(_left + Cell * column + (isShifted ? Cell / 2 : 0), Cell * (layer + 1) / 2 + 1, _near + Margin / 2 + Cell * row);
    }

    /// <summary>For few objects: wider cells, and none at the edge of the board.</summary>
    public IEnumerable<Vector3> RoomyLayer(int layer)
    {
        const float cell = Cell * Room;
        var isShifted = layer % 2 == 1;
        var columns = (isShifted ? _columns - 1 : _columns) - 1;
        for (var column = 0; column < columns; column++)
            for (var row = 1; row < _rows - 1; row++)
                yield return new Vector3((isShifted ? cell / 2 : 0) + cell * (column + 0.5f) + _left * Room, cell * layer / 2 + 1, _near + Margin / 2 + cell * row);
    }
}
