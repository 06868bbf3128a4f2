namespace Ternalis;

public enum CubeState
{
    Cube = 0,
    Empty = 1,
    TrueEmpty = 2, // open to the outside
    FalseEmpty = 3, // enclosed
}
