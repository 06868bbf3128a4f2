/*
 * Builds three layers of places over the board, lowest layer first, one cell apart in each
 * direction.
 */
using System.Numerics;

namespace Ternalis;

/// <summary>Places high above the board, from which toys returned from the slot row fall.</summary>
public static class LandingGrid
{
    private const int Layers = 3;
    private const float Lowest = 7;

    public static IReadOnlyList<Vector3> Of(BoardArea board)
    {
        const float cell = BirthGrid.Cell;
        // Can be a fraction, which adds a started column: 4.5 gives columns 0 to 4. Rows start at
        // 1, so 3.5 gives 1 to 4.
        var columns = board.Width / cell;
        var rows = board.Depth / cell - 1;
        var places = new List<Vector3>();
        for (var layer = 0; layer < Layers; layer++)
            for (var column = 0; column < columns; column++)
                for (var row = 1; row - 1 < rows; row++)
                    places.Add(new Vector3(board.Left + cell * column, Lowest + cell * layer, board.Near + cell * row));
        return places;
    }
}
