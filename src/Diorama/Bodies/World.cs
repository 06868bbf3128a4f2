namespace Diorama.Bodies;

/// <summary>All solids and their simulation.</summary>
internal sealed class World : IDisposable
{
    /// <summary>One step of <see cref="Clock.FixedStep"/>.</summary>
    public void Step() { }

    /// <summary>Puts the nodes of free solids between their last two poses: 0 is the older one, 1 the newer.</summary>
    public void Blend(float share) { }

    public void Dispose() { }
}
