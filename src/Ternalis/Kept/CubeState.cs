namespace Ternalis;

public enum CubeState
{
    Cube = 0,
    Empty = 1,

    /// <summary>Empty and open to the outside.</summary>
    TrueEmpty = 2,

    /// <summary>Empty but enclosed.</summary>
    FalseEmpty = 3,
}
