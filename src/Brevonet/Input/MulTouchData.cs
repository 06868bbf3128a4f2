namespace Brevonet;

/// <summary>One of several fingers on the screen.</summary>
public sealed class MulTouchData
{
    /// <summary>The finger's index in this frame's list of touches; it can change between frames.</summary>
    public int id;

    /// <summary>Pixels of the view.</summary>
    public float x;
    public float y;
}
