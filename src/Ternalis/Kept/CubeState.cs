namespace Ternalis;

public enum CubeState
{
    Cube = 0,
    Empty = 1,

    /// <summary>Empty, and open to the outside.</summary>
    TrueEmpty = 2,

    /// <summary>Empty, but closed in on all sides.</summary>
    FalseEmpty = 3,
}
