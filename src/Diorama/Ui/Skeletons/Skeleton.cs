using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Animates a figure of layout elements: nodes are its bones, transitions its animations, marks its events. See content/ui/README.md.</summary>
public sealed class Skeleton : Component
{
    private const string SkinState = "Skin"; // the pages of this state are the figure's skins

    private readonly List<SkeletonEntry> _entries = [];
    private readonly Dictionary<(string Node, string Value), float> _rest = [];

    public SkeletonEvents Events { get; } = new(); // of all animations
    public string Animation { get; set; } = ""; // plays in a loop from the start; empty: waits for Play

    public string Skin
    {
        get => Node.State(SkinState)?.Page ?? "";
        set
        {
            if (Node.State(SkinState) is { } skins)
                skins.Page = value;
        }
    }

    // Bones that only the previous animation has moved return to their places. Animations on different tracks play at the same time.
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

    public SkeletonEntry? Find(int track = 0) => _entries.Find(entry => entry.Track == track); // the current or last one

    public void Stop(int track = 0) => End(Find(track));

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
