namespace Brevonet;

public sealed class MulTouchData
{
    public int id; // the index in this frame's list of touches; it can change between frames
    public float x; // pixels of the view
    public float y;
}
