namespace Brevonet;

/// <summary>One of several fingers on the screen.</summary>
public sealed class MulTouchData
{
    /// <summary>Its place in the list of touches in this frame: no name that it keeps.</summary>
    public int id;

    /// <summary>Pixels of the view.</summary>
    public float x;
    public float y;
}
