using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using VyrSDK;

namespace Brevonet;

/// <summary>
/// Knows all sounds of the game and the player's two volumes, and makes the nodes that play them.
/// <see cref="UIAudioManager"/> has one of each kind, <see cref="SceneAudioManager"/> one for the world.
/// </summary>
public sealed class AudioManager : BaseInstance<AudioManager>
{
    private const int FirstNodeId = 1;
    private const int EndOfNodeIds = 10000;
    private const string ShortSounds = "audio/once";

    private readonly LazyTable<int, AudioData> _sounds = new("AudioConfig", "Audio:设置音频数据", "音效表", row => row.id, row => row.Vol /= 100, LogTAG.Audio);
    private readonly Dictionary<int, AudioCompositeBase> _nodes = [];
    private readonly List<AudioActionBase> _playing = [];

    /// <summary>Of the device's own player for short sounds.</summary>
    private readonly Dictionary<int, string> _paths = [];

    private Node? _root;
    private Node? _listener;
    private bool _isInit;

    /// <summary>Where the player hears the world from; null while no sound has a place there.</summary>
    public Node? Listener => _listener.OrNull();

    /// <summary>Music falls silent while the player is in another program.</summary>
    internal static bool HasListener => App.IsFocused && !App.IsMinimized;

    /// <summary>Both volumes are 0. When the silence ends, they become what they were before it.</summary>
    public bool IsMuted
    {
        get => GlobalData.MusicGameVolume == 0 && GlobalData.SoundGameVolume == 0;
        set
        {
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

    /// <summary>All sounds lie below this node, which also updates them.</summary>
    private Node Root => _root.OrNull() ?? MakeRoot();

    /// <summary>Reads the short sounds ahead, so that they answer a tap at once. Until <see cref="Destroy"/> a second call changes nothing.</summary>
    /// <param name="sounds">Null: those of the table.</param>
    public void InitAudioManager(List<AudioData>? sounds = null)
    {
        if (_isInit)
            return;
        if (sounds is not null)
            _sounds.Set(sounds.ToDictionary(sound => sound.id));
        // Without a table nothing is read ahead, and a later call may do it.
        _isInit = _sounds.IsThere;
        Routine.Run(ReadAhead);
    }

    public AudioData? GetAudioData(int audioId) => _sounds.Find(audioId);

    /// <summary>How the device's player for short sounds knows a sound; empty for all others.</summary>
    public string GetAndroidAudioID(int audioId) => _paths.GetValueOrDefault(audioId, "");

    /// <summary>Music and sounds. It is heard at once and kept for the next start.</summary>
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
        foreach (var action in _playing)
            action.RefreshAudioVolume(type, volume);
        MsgDispatcher.SendMessage(GlobalEventType.GlobalVolumeChange, type, volume);
    }

    /// <param name="parent">Null: nowhere in particular.</param>
    /// <returns>Null for a kind that there isn't.</returns>
    public AudioCompositeBase? CreateNode(AudioCompositeType type, Node? parent = null)
    {
        var id = AudioSourceHelper.RandomId(FirstNodeId, EndOfNodeIds, [.. _nodes.Keys]);
        parent = parent.OrNull() ?? Root;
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

    /// <summary>What fades may still do so.</summary>
    public void DestroyNode(int id)
    {
        if (_nodes.Remove(id, out var node))
            node.Close();
    }

    /// <summary>Silence; the sounds are read or handed over anew.</summary>
    public void ClearNode()
    {
        foreach (var node in _nodes.Values.ToArray())
            node.Destroy();
        _nodes.Clear();
        // What still fades belongs to no node any more.
        foreach (var action in _playing.ToArray())
            action.Dispose();
        _playing.Clear();
        _sounds.Forget();
        _isInit = false;
        // They begin anew with the next sound: their old nodes would stay silent.
        UIAudioManager.Instance.Destroy();
        SceneAudioManager.Instance.Destroy();
    }

    /// <summary>In the world the player hears from wherever <see cref="Listener"/> is put; else from before the interface.</summary>
    public void MoveAudioListen(AudioMode mode)
    {
        _listener ??= new Node("AudioListener", Stage.Lasting);
        Diorama.Sounds.Audio.Listener = _listener;
        if (mode == AudioMode.A2D)
            _listener.SetParent(GameFrameEntry.GetModule<UIModule>().UICamera.Node);
    }

    public void Destroy()
    {
        SDKToolManager.Instance.End();
        UIAudioManager.Instance.ButtonSound = 0;
        ClearNode();
        _root?.Destroy();
        _listener?.Destroy();
        (_root, _listener) = (null, null);
    }

    internal void Follow(AudioActionBase action)
    {
        _playing.Add(action);
        // Without it nothing would update a sound that somebody plays without a node.
        _ = Root;
    }

    private Node MakeRoot()
    {
        CLog.Log("m_AudioRoot是空 播放音频");
        _root = new Node("AudioRoot", Stage.Lasting);
        _root.Add(new Pulse());
        MoveAudioListen(AudioMode.A2D);
        return _root;
    }

    private void Update()
    {
        for (var i = _playing.Count - 1; i >= 0; i--)
        {
            _playing[i].Update();
            if (_playing[i].IsOver)
                _playing.RemoveAt(i);
        }
    }

    /// <summary>One a frame: the first screen is being read at the same time.</summary>
    private async Task ReadAhead(CancellationToken stop)
    {
        CLog.Log("开始预加载音频");
        foreach (var sound in _sounds.All.Where(sound => sound.ResPath.Contains(ShortSounds, StringComparison.OrdinalIgnoreCase)).ToList())
        {
            ResLoadHelper.LoadAsset(sound.ResPath, null);
            _paths[sound.id] = PathOf(sound);
            if (CLog.IsWritten(LogTAG.Audio))
                CLog.AudioLog($"SDK加载音频路径：{_paths[sound.id]}");
            await Wait.Frame(stop, TimeKind.Always);
        }
        SDKToolManager.Instance.PreloadEffect(string.Concat(_paths.Values.Select(static path => path + ",")));
    }

    /// <summary>The folder in lower case, the file as it is written.</summary>
    private static string PathOf(AudioData sound)
    {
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
