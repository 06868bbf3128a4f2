using System.Numerics;

namespace Ternalis;

// Starting places above the board. Every other layer is shifted by half a cell, so that toys don't land exactly on those below.
// The corners are a point on each edge of the board: left, right, near and far.
public sealed class BirthGrid(IReadOnlyList<Vector3> corners)
{
    public const float Cell = 4.5f;

    private const float Room = 1.2f;
    private const float Margin = 1.8f; // from the far edge; half of it from the near one

    private readonly float _left = corners[0].X;
    private readonly float _near = corners[2].Z;
    private readonly float _columns = (corners[1].X - corners[0].X) / Cell;
    private readonly float _rows = (corners[3].Z - corners[2].Z - 2 * Margin) / Cell;

    public IEnumerable<Vector3> Layer(int layer)
    {
        var isShifted = layer % 2 == 0;
        var columns = isShifted ? _columns - 1 : _columns;
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < _rows; row++)
                yield return new Vector3(_left + Cell * column + (isShifted ? Cell / 2 : 0), Cell * (layer + 1) / 2 + 1, _near + Margin / 2 + Cell * row);
    }

    public IEnumerable<Vector3> RoomyLayer(int layer) // for levels with few toys: larger cells, and none at the edge of the board
    {
        const float cell = Cell * Room;
        var isShifted = layer % 2 == 1;
        var columns = (isShifted ? _columns - 1 : _columns) - 1;
        for (var column = 0; column < columns; column++)
            for (var row = 1; row < _rows - 1; row++)
                yield return new Vector3((isShifted ? cell / 2 : 0) + cell * (column + 0.5f) + _left * Room, cell * layer / 2 + 1, _near + Margin / 2 + cell * row);
    }
}
