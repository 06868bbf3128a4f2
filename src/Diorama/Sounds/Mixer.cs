namespace Diorama.Sounds;

/// <summary>All voices. Without a sound device they run silently and on time.</summary>
internal sealed class Mixer : IDisposable
{
    /// <summary>Tells the listeners of voices that have ended.</summary>
    public void Deliver() { }

    public void Update(float realDelta) { }

    public void Dispose() { }
}
