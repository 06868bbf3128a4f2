namespace Ternalis;

/// <summary>A cell in a 3D grid of cubes, which are listed by layer, row and column.</summary>
public sealed class CubeModel(List<List<List<CubeModel>>> allCubeList, int id)
{
    public int id { get; } = id;
    public Pos pos { get; private set; }
    public CubeState state { get; set; }
    public Node nodes { get; private set; } = new();
    public IReadOnlyList<CubeModel?> nodeList { get; private set; } = []; // up, down, left, right, front, back; null beyond the edge of the grid

    public void Init() // when the grid is complete
    {
        var (rows, columns) = (allCubeList[0].Count, allCubeList[0][0].Count);
        var (layer, row, column) = (id / (rows * columns), id / columns % rows, id % columns);
        pos = new Pos(column, layer, row);
        nodes = new Node(Find(layer + 1, row, column), Find(layer - 1, row, column), Find(layer, row, column - 1),
            Find(layer, row, column + 1), Find(layer, row - 1, column), Find(layer, row + 1, column));
        nodeList = [nodes.node_up, nodes.node_down, nodes.node_left, nodes.node_right, nodes.node_front, nodes.node_back];
    }

    /// <summary>True if empty cells connect this one to a cell known to be open. All visited cells are marked with the result.</summary>
    public bool IsOutSide()
    {
        // Remembers visited cells; otherwise two neighbours would visit each other forever.
        var visited = new List<CubeModel> { this };
        var isOpen = false;
        for (var i = 0; i < visited.Count && !isOpen; i++)
            foreach (var next in visited[i].nodeList)
            {
                isOpen |= next?.state == CubeState.TrueEmpty;
                if (next?.state == CubeState.Empty && !visited.Contains(next))
                    visited.Add(next);
            }
        foreach (var cube in visited)
            if (cube.state == CubeState.Empty)
                cube.state = isOpen ? CubeState.TrueEmpty : CubeState.FalseEmpty;
        return isOpen;
    }

    private CubeModel? Find(int layer, int row, int column) =>
        allCubeList.ElementAtOrDefault(layer)?.ElementAtOrDefault(row)?.ElementAtOrDefault(column);

    public readonly record struct Pos(float X, float Y, float Z);

    public sealed record Node(
        CubeModel? node_up = null, CubeModel? node_down = null, CubeModel? node_left = null,
        CubeModel? node_right = null, CubeModel? node_front = null, CubeModel? node_back = null);
}
