namespace Brevonet;

/// <summary>Whether sounds have a position in the 3D scene.</summary>
public enum AudioMode
{
    A2D = 1,
    A3D = 2,
}
