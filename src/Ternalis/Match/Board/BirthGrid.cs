using System.Numerics;

namespace Ternalis;

// Starting places above the board. Every other layer is shifted by half a cell, so that toys don't land exactly on those below.
public sealed class BirthGrid(BoardArea board)
{
    public const float Cell = 4.5f;

    private const float Room = 1.2f;
    private const float Margin = 1.8f; // from the far edge; half of it from the near one

    private float Columns => board.Width / Cell;
    private float Rows => (board.Depth - 2 * Margin) / Cell;

    public IEnumerable<Vector3> Layer(int layer)
    {
        var isShifted = layer % 2 == 0;
        var columns = isShifted ? Columns - 1 : Columns;
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < Rows; row++)
                yield return new Vector3(board.Left + Cell * column + (isShifted ? Cell / 2 : 0), Cell * (layer + 1) / 2 + 1, board.Near + Margin / 2 + Cell * row);
    }

    public IEnumerable<Vector3> RoomyLayer(int layer) // for levels with few toys: larger cells, and none at the edge of the board
    {
        const float cell = Cell * Room;
        var isShifted = layer % 2 == 1;
        var columns = (isShifted ? Columns - 1 : Columns) - 1;
        for (var column = 0; column < columns; column++)
            for (var row = 1; row < Rows - 1; row++)
                yield return new Vector3((isShifted ? cell / 2 : 0) + cell * (column + 0.5f) + board.Left * Room, cell * layer / 2 + 1, board.Near + Margin / 2 + cell * row);
    }
}
