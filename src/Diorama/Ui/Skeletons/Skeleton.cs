using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>
/// Moves a figure that is put together from the parts of a layout. The layout's nodes are its bones, the transitions its animations, their marks
/// its events, and the pages of the state "Skin" its skins. content/ui/README.md shows one.
/// </summary>
public sealed class Skeleton : Component
{
    private const string SkinState = "Skin";

    private readonly List<SkeletonEntry> _entries = [];
    private readonly Dictionary<(string Node, string Value), float> _rest = [];

    /// <summary>Of all animations.</summary>
    public SkeletonEvents Events { get; } = new();

    /// <summary>Plays from the beginning, over and over. Empty: the figure waits for <see cref="Play"/>.</summary>
    public string Animation { get; set; } = "";

    public IReadOnlyList<string> Skins => Node.State(SkinState)?.Pages ?? [];

    public string Skin
    {
        get => Node.State(SkinState)?.Page ?? "";
        set
        {
            if (Node.State(SkinState) is { } skins)
                skins.Page = value;
        }
    }

    /// <summary>Bones that the animation before it has moved and this one does not go back to their places.</summary>
    /// <param name="track">Animations of different tracks play at the same time.</param>
    /// <returns>Null when the figure has no such animation.</returns>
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

    /// <summary>What plays on a track, or has played last and left the figure as it stands.</summary>
    public SkeletonEntry? Find(int track = 0) => _entries.Find(entry => entry.Track == track);

    public void Stop(int track = 0) => End(Find(track));

    /// <summary>The event of that name, whatever animation it belongs to.</summary>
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
