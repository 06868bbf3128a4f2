namespace Diorama.Drawing;

/// <summary>Moves all particles. Runs headless too, so that effects have the same length everywhere.</summary>
internal sealed class ParticleSystem : IDisposable
{
    public void Update(float delta) { }

    public void Dispose() { }
}
