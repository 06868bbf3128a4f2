namespace Diorama.Motion;

/// <summary>All running tweens, in the order in which they were made.</summary>
internal sealed class Motions
{
    public void Step() { }
}
