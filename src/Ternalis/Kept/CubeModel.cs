namespace Ternalis;

/// <summary>A place in a lattice of cubes, which knows its six neighbours and whether a hollow is open to the outside.</summary>
/// <param name="allCubeList">The whole lattice: layers of rows of cubes. It may be filled until <see cref="Init"/>.</param>
/// <param name="id">Counts the places row by row, layer by layer, from 0.</param>
public sealed class CubeModel(List<List<List<CubeModel>>> allCubeList, int id)
{
    public int id { get; } = id;

    public Pos pos { get; private set; }

    public CubeState state { get; set; }

    public Node nodes { get; private set; } = new();

    /// <summary>Up, down, left, right, front, back. At the edge of the lattice some are missing.</summary>
    public IReadOnlyList<CubeModel?> nodeList { get; private set; } = [];

    /// <summary>Takes its place and finds its neighbours, once all cubes are there.</summary>
    public void Init()
    {
        var (rows, columns) = (allCubeList[0].Count, allCubeList[0][0].Count);
        var (layer, row, column) = (id / (rows * columns), id / columns % rows, id % columns);
        pos = new Pos(column, layer, row);
        nodes = new Node(Find(layer + 1, row, column), Find(layer - 1, row, column), Find(layer, row, column - 1),
            Find(layer, row, column + 1), Find(layer, row - 1, column), Find(layer, row + 1, column));
        nodeList = [nodes.node_up, nodes.node_down, nodes.node_left, nodes.node_right, nodes.node_front, nodes.node_back];
    }

    /// <summary>Whether a way through empty places leads from here to one that is known to be open. All places on the way are marked by the answer.</summary>
    public bool IsOutSide()
    {
        // Noted before the neighbours are visited, or two neighbours would visit each other for ever.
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
