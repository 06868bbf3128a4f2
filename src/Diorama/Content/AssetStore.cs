using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Drawing.Figures;
using Diorama.Sounds;
using Diorama.Tools;

namespace Diorama.Content;

/// <summary>Finds, reads, decodes and caches assets. Decoding runs in the background; callbacks run at the start of a later frame.</summary>
internal sealed class AssetStore : IDisposable
{
    private const double TrimAge = 60; // seconds

    private static readonly Task<object?> Nothing = Task.FromResult<object?>(null);

    private readonly bool _waits;
    private readonly List<IReadOnlyDictionary<string, ContentFile>> _additions = [];
    private readonly PictureReader _pictures;
    private volatile Task<ContentIndex> _index;
    private readonly Dictionary<Type, Kind> _kinds = [];
    private readonly Dictionary<(Type, string), Task<object?>> _assets = [];
    private readonly Dictionary<(Type, string), Func<object?>> _makers = [];
    private readonly List<Question> _questions = [];
    private volatile bool _isOver;

    public AssetStore(AppOptions options)
    {
        _waits = options.Host == HostKind.Headless;
        _index = Task.Run(() =>
        {
            _additions.Add(ContentIndex.Scan(Storage.UserFolder.ContentOf(options)));
            return new ContentIndex(_additions);
        });

        Atlases = new AtlasRequests(this);
        _pictures = new PictureReader(this, prepares: options.Host == HostKind.Desktop);
        _kinds[typeof(Texture)] = new Kind(PictureReader.Endings, _pictures.ReadTexture);
        _kinds[typeof(Sprite)] = new Kind(PictureReader.Endings, _pictures.ReadSprite);
        _kinds[typeof(Atlas)] = new Kind(null, _pictures.ReadAtlas);
        Register([".glb"], (bytes, path) => ModelHull.Prepare(GlbReader.Read(bytes, ContentIndex.NameOf(path))));
        _kinds[typeof(SoundClip)] = new Kind([".wav", ".ogg"], path => ReadSound(path, prepares: options.Host == HostKind.Desktop));
        Register([], (bytes, path) => new TextFile(bytes, path));
        Register([".xml"], (bytes, path) => MaterialReader.Read(this, bytes, path));
        Register([".frag"], static (bytes, path) => new Filter(bytes, path));
        BuiltinModels.AddTo(this);
    }

    public IReadOnlyCollection<ILoaded> Loaded
    {
        get
        {
            lock (_assets)
            {
                var there = _assets.Values.Where(static asset => asset.IsCompletedSuccessfully).Select(static asset => asset.Result).ToList();
                var textures = there.OfType<Atlas>().SelectMany(static atlas => atlas.Textures).Concat(there.OfType<Sprite>().Select(static sprite => sprite.Texture));
                return there.OfType<ILoaded>().Concat(textures).ToHashSet();
            }
        }
    }

    public ContentIndex Index => _index.Result;

    // The decoder gets the file's bytes and the asset's path, works on any thread, and throws or returns null for damaged data.
    public void Register<T>(string[] endings, Func<byte[], string, T?> decode) where T : class =>
        _kinds[typeof(T)] = new Kind(endings, path => decode(ReadBytes(path), path));

    // For assets without a file. They are made in the background on the first request.
    public void Add<T>(string path, Func<T> make) where T : class => _makers[(typeof(T), path)] = make;

    public AtlasRequests Atlases { get; }

    public byte[] ReadBytes(string path) => ReaderOf(path)();

    // Still reads this file if another one hides it later.
    public Func<byte[]> ReaderOf(string path) => Index.File(path).Read;

    public Func<Stream> OpenerOf(string path) => Index.File(path).Open;

    // Added files hide existing ones with the same path. Assets that are already loaded stay valid.
    public IDisposable Add(IReadOnlyDictionary<string, ContentFile> files)
    {
        _ = Index; // waits for the content folder, whose files must come first
        Change(files, static (all, files) => all.Add(files));
        return new Addition(this, files);
    }

    // Decoders may call this, too.
    public T? Get<T>(string path) where T : class => (T?)Find(typeof(T), path).GetAwaiter().GetResult();

    public void Ask<T>(string path, Action<T?> answer) where T : class =>
        _questions.Add(new Question(Clock.Frame, Find(typeof(T), path), asset => answer((T?)asset)));

    public void Deliver()
    {
        if (_questions.Count == 0)
            return;
        // Headless runs wait for the files, so that every run takes the same number of frames.
        var due = _questions.FindAll(question => question.Frame < Clock.Frame && (_waits || question.Asset.IsCompleted));
        if (due.Count == 0)
            return;
        _questions.RemoveAll(due.Contains);
        foreach (var question in due)
            Guard.Run(() => question.Answer(question.Asset.GetAwaiter().GetResult()));
    }

    public void Trim()
    {
        lock (_assets)
        {
            foreach (var asset in _assets.Values.Where(asset => asset.IsCompleted).Distinct())
                (asset.Result as IHeavy)?.Trim(Clock.AlwaysNow - TrimAge);
        }
    }

    public void Dispose()
    {
        _isOver = true;
        _questions.Clear();
    }

    private void Change(IReadOnlyDictionary<string, ContentFile> files, Action<List<IReadOnlyDictionary<string, ContentFile>>, IReadOnlyDictionary<string, ContentFile>> change)
    {
        lock (_assets)
        {
            change(_additions, files);
            _index = Task.FromResult(new ContentIndex(_additions));
            // Drops assets loaded from these folders, so that the next request finds the new files.
            var folders = files.Keys.Select(ContentIndex.FolderOf).ToHashSet();
            foreach (var (type, path) in _assets.Keys.Where(key => folders.Contains(ContentIndex.FolderOf(ContentIndex.Normal(key.Item2))) || folders.Contains(ContentIndex.Normal(key.Item2))).ToList())
                _assets.Remove((type, path));
            _pictures.Forget(folders);
        }
    }

    private Task<object?> Find(Type type, string path)
    {
        lock (_assets)
        {
            if (_assets.TryGetValue((type, path), out var known))
                return known;
            if (_makers.TryGetValue((type, path), out var make))
                return _assets[(type, path)] = Task.Run(make);
            var kind = _kinds.GetValueOrDefault(type) ?? throw new ArgumentException($"{type.Name} is no kind of asset.");
            var file = FindFile(type, kind, path);
            var asset = file == null ? Nothing : file == path ? Task.Run(() => Read(type, kind, file)) : Find(type, file);
            return _assets[(type, path)] = asset;
        }
    }

    private string? FindFile(Type type, Kind kind, string path)
    {
        var meant = kind.Endings == null ? Index.Folder(path) : Index.Files(path, kind.Endings);
        if (meant.Count == 1)
            return meant[0];
        Log.Error(meant.Count == 0 ? $"There is no {type.Name} '{path}'." : $"The {type.Name} '{path}' may be any of {string.Join(", ", meant)}.");
        return null;
    }

    private object? Read(Type type, Kind kind, string file)
    {
        var reason = ".";
        try
        {
            if (kind.Read(file) is { } asset)
                return asset;
        }
        catch (Exception error)
        {
            reason = $": {error.Message}";
        }
        // If the game ends while a file is read, the file may be deleted, too. That is no error, and must not be logged in the next session.
        if (!_isOver)
            Log.Error($"The {type.Name} '{file}' is damaged{reason}");
        return null;
    }

    private SoundClip ReadSound(string path, bool prepares)
    {
        var clip = new SoundClip(ContentIndex.NameOf(path), OpenerOf(path));
        if (prepares && clip.IsAnswer)
            clip.Prepare();
        return clip;
    }

    private sealed class Addition(AssetStore store, IReadOnlyDictionary<string, ContentFile> files) : IDisposable
    {
        public void Dispose()
        {
            if (store._additions.Contains(files))
                store.Change(files, static (all, files) => all.Remove(files));
        }
    }

    private sealed record Kind(string[]? Endings, Func<string, object?> Read); // null: the asset is a whole folder

    private sealed record Question(long Frame, Task<object?> Asset, Action<object?> Answer);
}
