namespace Diorama.Drawing.Effects;

/// <summary>Moves all particles. Runs headless too, so that effects have the same length everywhere.</summary>
internal sealed class ParticleSystem : IDisposable
{
    private readonly List<Particles> _playing = [];

    /// <summary>Not the game's own chance: drawing must not change what happens.</summary>
    public Random Random { get; } = new(1);

    /// <summary>All effects that have something to show or to send out, in the order in which they began.</summary>
    public IReadOnlyList<Particles> Playing => _playing;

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
