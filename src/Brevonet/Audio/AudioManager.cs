/*
 * Keeps the sound table, the composites that group sounds, and a list of the started sounds,
 * whichever composite they came from. InitAudioManager fills the table and begins preloading;
 * CreateNode then hands out composites, whose actions register themselves through Follow when they
 * begin. A Pulse component on the root node calls Update once a frame, which drives fading and
 * drops sounds that are over. Volumes live in GlobalData, and a change is passed on to the sounds
 * in the list. ClearNode ends everything and forgets the table, so InitAudioManager has to run
 * again afterwards.
 */
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using VyrSDK;

namespace Brevonet;

/// <summary>Creates the nodes that play sounds, and holds the player's two volumes. Play sounds with <see cref="UIAudioManager"/>.</summary>
public sealed class AudioManager : BaseInstance<AudioManager>
{
    private const int FirstNodeId = 1;
    private const int EndOfNodeIds = 10000;
    private const string ShortSounds = "audio/once";

    /// <summary>
    /// The table's percent becomes a factor here: 80 turns into 0.8.
    /// </summary>
    private readonly LazyTable<int, AudioData> _sounds = new("AudioConfig", "Audio:设置音频数据", "音效表", row => row.id, row => row.Vol /= 100, LogTAG.Audio);
    private readonly Dictionary<int, AudioCompositeBase> _nodes = [];
    /// <summary>
    /// Also holds sounds that are still loading, resting loops, and fading sounds whose node has
    /// been closed.
    /// </summary>
    private readonly List<AudioActionBase> _playing = [];

    // Paths for the device's own player of short sounds.
    private readonly Dictionary<int, string> _paths = [];

    private Node? _root;
    private Node? _listener;
    private bool _isInit;

    public Node? Listener => _listener.OrNull();

    // False while the player is in another program; music pauses then.
    internal static bool HasListener => App.IsFocused && !App.IsMinimized;

    /// <summary>
    /// Also true when both volumes were set to 0 one by one; setting false then brings back the
    /// volumes remembered last.
    /// </summary>
    public bool IsMuted
    {
        get => GlobalData.MusicGameVolume == 0 && GlobalData.SoundGameVolume == 0;
        set
        {
            // Without this check a second mute would remember 0 and 0, and the earlier volumes
            // would be lost. With music at 0.8 and sound at 0.5, muting stores both, and unmuting
            // restores 0.8 and 0.5.
            if (value == IsMuted)
                return;
            if (value)
            {
                (GlobalData.MusicBeforeSilence, GlobalData.SoundBeforeSilence) = (GlobalData.MusicGameVolume, GlobalData.SoundGameVolume);
                SetGameVolume(0);
                return;
            }
            SetMusicGameVolume(VoiceType.Music, GlobalData.MusicBeforeSilence);
            SetMusicGameVolume(VoiceType.Sound, GlobalData.SoundBeforeSilence);
        }
    }

    public void InitAudioManager(List<AudioData>? sounds = null)
    {
        if (_isInit)
            return;
        if (sounds is not null)
            _sounds.Set(sounds.ToDictionary(sound => sound.id));
        // Without a table nothing is preloaded, and a later call tries again.
        _isInit = _sounds.IsThere;
        CreateRoot();
        Routine.Run(ReadAhead); // short sounds then play without delay
    }

    public AudioData? GetAudioData(int audioId) => _sounds.Find(audioId);

    public string GetAndroidAudioID(int audioId) => _paths.GetValueOrDefault(audioId, "");

    public void SetGameVolume(float volume)
    {
        SetMusicGameVolume(VoiceType.Music, volume);
        SetMusicGameVolume(VoiceType.Sound, volume);
    }

    public void SetMusicGameVolume(VoiceType type, float volume)
    {
        if (type == VoiceType.Music)
            GlobalData.MusicGameVolume = volume;
        else if (type == VoiceType.Sound)
            GlobalData.SoundGameVolume = volume;
        // A refresh sets volume and pause but ends no sound, so the list can be walked without a
        // copy.
        foreach (var action in _playing)
            action.RefreshAudioVolume(type, volume);
        MsgDispatcher.SendMessage(GlobalEventType.GlobalVolumeChange, type, volume);
    }

    public AudioCompositeBase? CreateNode(AudioCompositeType type, Node? parent = null)
    {
        if (_root.OrNull() is null)
            CLog.Log("m_AudioRoot是空 播放音频");
        // Must come before the parent is chosen, because _root serves as the fallback when no
        // living parent is given.
        CreateRoot();
        var id = AudioSourceHelper.RandomId(FirstNodeId, EndOfNodeIds, [.. _nodes.Keys]);
        parent = parent.OrNull() ?? _root!;
        AudioCompositeBase? node = type switch
        {
            AudioCompositeType.Parallel => new AudioParallel(parent, id, $"parallel_{id}"),
            AudioCompositeType.Sequence => new AudioSequence(parent, id, $"sequence_{id}"),
            AudioCompositeType.Single => new AudioSingle(parent, id, $"single_{id}"),
            _ => null,
        };
        if (node is not null)
            _nodes.Add(id, node);
        return node;
    }

    /// <summary>
    /// Unlike ClearNode this lets fading sounds finish: the id is free at once, but the composite's
    /// node stays until its last sound has ended. An unknown id does nothing.
    /// </summary>
    public void DestroyNode(int id)
    {
        if (_nodes.Remove(id, out var node))
            node.Close();
    }

    public void ClearNode()
    {
        foreach (var node in _nodes.Values.ToArray())
            node.Destroy();
        _nodes.Clear();
        // Sounds that are still fading out belong to no node any more.
        foreach (var action in _playing.ToArray())
            action.Dispose();
        _playing.Clear();
        _sounds.Forget();
        _isInit = false;
        // Their nodes no longer work, so they are created again with the next sound.
        UIAudioManager.Instance.Destroy();
        // Its own DestroyNode call finds nothing, as _nodes is already empty; what matters is that
        // it drops its reference.
        SceneAudioManager.Instance.Destroy();
    }

    /// <summary>
    /// Reuses the living listener or creates one. A2D hangs it on the UI camera; A3D leaves its
    /// parent as it is.
    /// </summary>
    public void MoveAudioListen(AudioMode mode)
    {
        _listener = Listener ?? new Node("AudioListener", Stage.Lasting);
        Diorama.Sounds.Audio.Listener = _listener;
        if (mode == AudioMode.A2D)
            _listener.SetParent(GameFrameEntry.GetModule<UIModule>().UICamera.Node);
    }

    public void Destroy()
    {
        SDKToolManager.Instance.End();
        UIAudioManager.Instance.ButtonSound = 0;
        // Sounds are disposed before the root and the listener go.
        ClearNode();
        _root?.Destroy();
        _listener?.Destroy();
        (_root, _listener) = (null, null);
    }

    /// <summary>
    /// Called once per action, when it begins and before its clip is loaded. A resting loop that
    /// resumes is still in the list and isn't added again.
    /// </summary>
    internal void Follow(AudioActionBase action)
    {
        _playing.Add(action);
        CreateRoot(); // otherwise nothing updates sounds that were started without a node
    }

    // The parent of all sounds, which also updates them.
    private void CreateRoot()
    {
        if (_root.OrNull() is not null)
            return;
        _root = new Node("AudioRoot", Stage.Lasting);
        _root.Add(new Pulse());
        MoveAudioListen(AudioMode.A2D);
    }

    private void Update()
    {
        // Runs backwards, so that removing an entry doesn't shift those still to be visited. A
        // sound that ends may start the next one, which is appended behind the index and gets its
        // first update in the next frame.
        for (var i = _playing.Count - 1; i >= 0; i--)
        {
            _playing[i].Update();
            if (_playing[i].IsOver)
                _playing.RemoveAt(i);
        }
    }

    // One sound per frame, because the first screen is loading at the same time.
    private async Task ReadAhead(CancellationToken stop)
    {
        CLog.Log("开始预加载音频");
        // The list is copied because the loop spans many frames, in which the table may change.
        foreach (var sound in _sounds.All.Where(sound => sound.ResPath.Contains(ShortSounds, StringComparison.OrdinalIgnoreCase)).ToList())
        {
            ResLoadHelper.LoadAsset(sound.ResPath, null);
            // From now on AudioOnceAction offers this sound to the device's player first.
            _paths[sound.id] = PathOf(sound);
            if (CLog.IsWritten(LogTAG.Audio))
                CLog.AudioLog($"SDK加载音频路径：{_paths[sound.id]}");
            await Wait.Frame(stop, TimeKind.Always);
        }
        // A comma follows each path, the last one too: "a.ogg,b.ogg,".
        SDKToolManager.Instance.PreloadEffect(string.Concat(_paths.Values.Select(static path => path + ",")));
    }

    // The folder is in lower case, the file name unchanged.
    private static string PathOf(AudioData sound)
    {
        // "Audio/Once/Click.ogg" becomes "audio/once/Click.ogg". A raw asset outside the app gives
        // its local path; otherwise the game folder is put in front.
        var file = Path.GetFileName(sound.ResPath);
        var path = sound.ResPath[..^file.Length].ToLowerInvariant() + file;
        var raw = GameFrameEntry.GetModule<ResourcesModule>().bundleServices?.GetRawAssetInfo(path);
        return raw is { IsInAPP: false } ? raw.LocalPath : $"{AppSetting.GameFolder}/{path}";
    }

    private sealed class Pulse : Component
    {
        protected override void OnFrame(float delta) => Instance.Update();
    }
}
