using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>
/// Animates a figure made of layout elements. Nodes are its bones, transitions its animations, marks its events, and the pages of the state
/// "Skin" its skins. See content/ui/README.md for an example.
/// </summary>
public sealed class Skeleton : Component
{
    private const string SkinState = "Skin";

    private readonly List<SkeletonEntry> _entries = [];
    private readonly Dictionary<(string Node, string Value), float> _rest = [];

    /// <summary>Events of all animations.</summary>
    public SkeletonEvents Events { get; } = new();

    /// <summary>This animation plays in a loop from the start. Empty: waits for <see cref="Play"/>.</summary>
    public string Animation { get; set; } = "";

    public string Skin
    {
        get => Node.State(SkinState)?.Page ?? "";
        set
        {
            if (Node.State(SkinState) is { } skins)
                skins.Page = value;
        }
    }

    /// <summary>Bones that only the previous animation has moved return to their original positions.</summary>
    /// <param name="track">Animations on different tracks play at the same time.</param>
    /// <returns>Null if the animation doesn't exist.</returns>
    public SkeletonEntry? Play(string animation, bool loops = false, int track = 0)
    {
        if (Node.Transition(animation) is not { } transition)
            return null;
        NoteRest(transition);
        var former = Find(track);
        former?.Interrupt();
        var entry = new SkeletonEntry(this, transition, loops, track);
        _entries.Add(entry);
        End(former);
        transition.Play(loops, entry.Complete, entry.Mark);
        return entry;
    }

    /// <summary>The current or last animation of a track.</summary>
    public SkeletonEntry? Find(int track = 0) => _entries.Find(entry => entry.Track == track);

    public void Stop(int track = 0) => End(Find(track));

    /// <summary>Finds an event by name in all animations.</summary>
    public TransitionMark? FindMark(string name) => Node.Transitions.SelectMany(static transition => transition.Marks).FirstOrDefault(mark => mark.Name == name);

    protected override void OnStart()
    {
        if (Animation.Length > 0 && Find() == null)
            Play(Animation, loops: true);
    }

    protected override void OnFrame(float delta)
    {
        for (var i = 0; i < _entries.Count; i++)
            _entries[i].Start();
    }

    protected override void OnRemoved()
    {
        while (_entries.Count > 0)
            End(_entries[^1]);
    }

    private void End(SkeletonEntry? entry)
    {
        if (entry == null || !_entries.Remove(entry))
            return;
        entry.Transition.Stop();
        foreach (var track in entry.Transition.Tracks)
        {
            var isMoved = _entries.Exists(other => other.Transition.Tracks.Any(moved => moved.Node == track.Node && moved.Value == track.Value));
            if (!isMoved && _rest.TryGetValue((track.Node, track.Value), out var rest) && Node.Named<Node>(track.Node) is { IsAlive: true } bone)
                TrackValue.Set(bone, track.Value, rest);
        }
        entry.End();
    }

    private void NoteRest(Transition transition)
    {
        foreach (var track in transition.Tracks)
            if (!_rest.ContainsKey((track.Node, track.Value)) && Node.Named<Node>(track.Node) is { } bone)
                _rest.Add((track.Node, track.Value), TrackValue.Get(bone, track.Value));
    }
}
