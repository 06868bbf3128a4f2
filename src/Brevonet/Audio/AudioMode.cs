namespace Brevonet;

public enum AudioMode
{
    A2D = 1,
    A3D = 2, // at a position in the 3D scene
}
