namespace Diorama.Drawing.Effects;

/// <summary>Moves all particles. Also runs headless, so that effects last equally long everywhere.</summary>
internal sealed class ParticleSystem : IDisposable
{
    private readonly List<Particles> _playing = [];

    public Random Random { get; } = new(1); // not Rng.Game, since drawing must not influence the game
    public IReadOnlyList<Particles> Playing => _playing; // in the order in which they started

    public void Add(Particles effect)
    {
        if (!_playing.Contains(effect))
            _playing.Add(effect);
    }

    public void Remove(Particles effect) => _playing.Remove(effect);

    public void Update(Timekeeper time)
    {
        for (var i = _playing.Count - 1; i >= 0; i--)
            _playing[i].Advance((float)(_playing[i].Node.Realm == Scenes.Realm.System ? time.AlwaysDelta : time.GameDelta));
    }

    public void Dispose() => _playing.Clear();
}
