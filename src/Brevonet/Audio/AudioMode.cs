namespace Brevonet;

/// <summary>Whether a sound has a place in the world.</summary>
public enum AudioMode
{
    A2D = 1,
    A3D = 2,
}
