using Diorama;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Opens and closes windows, one of each class at a time.</summary>
public sealed class UIModule : GameFrameModule
{
    public const float UIScaleInTime = 0.5f;

    internal const float ScaleOutTime = 0.2f;
    private const float FadeOutTime = 0.35f;
    private const float CameraDistance = 100;

    private static readonly PerSession<List<BaseUI>> Stack = new(() => []);

    private readonly OrderedDictionary<string, BaseUI> _windows = [];
    private readonly HashSet<string> _missingNodes = [];
    private Camera? _camera;

    public override int Priority => ModulePriority.UIModule;

    /// <summary>The open windows by the full names of their classes, in the order in which they were asked for.</summary>
    public IReadOnlyDictionary<string, BaseUI> UIList => _windows;

    /// <summary>For those who keep windows in an order of their own. Closing all windows empties it.</summary>
    public static List<BaseUI> OpenUIStack => Stack.Value;

    /// <summary>Leaves more room for effects between two full windows.</summary>
    public bool UIWindowCanvasSortingOrderBy300 { get; set; }

    /// <summary>As large as the view.</summary>
    public UiNode canvas => GetUINode(EUINode.UIMain);

    /// <inheritdoc cref="canvas"/>
    public UiNode Canvas => canvas;

    /// <inheritdoc cref="canvas"/>
    public UiNode UIRoot => canvas;

    /// <summary>A window with a veil lies over the others.</summary>
    public static bool IsVeiled => WindowPlace.IsAnyVeiled();

    /// <summary>The cover over everything while something is being loaded; null while there is none.</summary>
    public UiNode? Loading => LoadingCover.Shown;

    /// <summary>Turns places of elements into places on the screen, and back. It draws nothing.</summary>
    public Camera UICamera
    {
        get
        {
            _camera ??= new Node("UICamera", Stage.Lasting) { Position = new(0, 0, -CameraDistance) }.Add(new Camera { IsFlat = true, Enabled = false });
            _camera.HalfHeight = canvas.ToWorld(new(0, View.UiSize.Y / 2, 0)).Y;
            return _camera;
        }
    }

    public override void Init()
    {
        CLog.Log("开始加载UIModule");
        LayoutWords.Teach();
        if (canvas.Get<CanvasAdaptive>() is null)
            canvas.Add(new CanvasAdaptive());
        ReportInitialized();
    }

    public override void Shutdown()
    {
        CloseAllNow();
        FUIManager.Instance.Shutdown();
        foreach (var layer in Enum.GetValues<EUINode>())
            GetUINode(layer).DestroyChildren();
        _camera?.Node.Destroy();
        _camera = null;
        base.Shutdown();
    }

    /// <summary>Opens a window. It is returned at once, but its elements come some frames later: <see cref="BaseUI.Await"/>. One that is open already stays as it is.</summary>
    /// <returns>Null only when the window's constructor fails, which is logged.</returns>
    public T Show<T>(params object?[] args) where T : BaseUI, new() => GetUI<T>() ?? (T)Open(static () => new T(), args)!;

    /// <summary>Opens a window by the names of its namespace and class; null when the game has none.</summary>
    public BaseUI? Open(string nameSpace, string name, params object?[] args)
    {
        var fullName = $"{nameSpace}.{name}";
        if (_windows.GetValueOrDefault(fullName) is { } window)
            return window;
        var type = Utility.LibraryUtility.LoadGameLibrary()?.GetType(fullName) ?? GetType().Assembly.GetType(fullName);
        if (type?.IsSubclassOf(typeof(BaseUI)) == true)
            return Open(() => (BaseUI)Activator.CreateInstance(type)!, args);
        CLog.Error($"There is no window '{nameSpace}.{name}'.");
        return null;
    }

    public T? GetUI<T>() where T : BaseUI => _windows.GetValueOrDefault(Key<T>.Name) as T;

    /// <param name="name">With or without the namespace. Without it, the first of several windows that are called like that.</param>
    public BaseUI? GetUI(string name) => _windows.GetValueOrDefault(name) ?? _windows.Values.FirstOrDefault(window => window.GetType().Name == name);

    public void Close<T>() where T : BaseUI => CloseForName(KeyOf(typeof(T)));

    /// <inheritdoc cref="GetUI(string)"/>
    public void CloseForName(string name)
    {
        if (GetUI(name) is { } window)
            Close(window);
    }

    /// <summary>Closes all windows, the youngest first, and forgets the pop-ups that wait.</summary>
    public void CloseAll()
    {
        ViewQueneManager.Instance.Forget();
        foreach (var window in YoungestFirst())
            Close(window);
        OpenUIStack.Clear();
    }

    /// <inheritdoc cref="CloseAll"/>
    public void CloseAllExclude<T>() where T : BaseUI
    {
        ViewQueneManager.Instance.DropWaiting();
        foreach (var window in YoungestFirst())
            if (window.GetType() != typeof(T))
                Close(window);
    }

    /// <summary>As <see cref="CloseAll"/>, but within the call: without animations and the message "CloseUI".</summary>
    public void CloseAllNow()
    {
        ViewQueneManager.Instance.Forget();
        foreach (var window in YoungestFirst())
        {
            _windows.Remove(KeyOf(window.GetType()));
            window.CloseImmediately();
        }
        OpenUIStack.Clear();
    }

    public void Refresh<T>() where T : BaseUI => GetUI<T>()?.RefreshBound();

    public void SetActive<T>(bool visible) where T : BaseUI => GetUI<T>()?.SetVisible(visible);

    /// <summary>Shows the present language everywhere, in hidden windows as well.</summary>
    public void RefreshLang()
    {
        foreach (var layer in Enum.GetValues<EUINode>())
        {
            foreach (var text in GetUINode(layer).All<IUILang>(inactive: true))
                Guard.Run(text.Refresh);
            foreach (var list in GetUINode(layer).All<RowList>())
                Guard.Run(list.Refresh);
        }
        foreach (var window in _windows.Values.ToArray())
            window.RefreshBound();
    }

    public static UiNode GetUINode(EUINode layer) => UiRoot.Of((UiLayer)layer);

    /// <summary>The layer of that name, or the cover "Loading".</summary>
    public UiNode GetUINode(string name)
    {
        if (Enum.TryParse<EUINode>(name, out var layer))
            return GetUINode(layer);
        if (name == nameof(Loading))
            return Loading ?? StoryLayer.Root;
        if (_missingNodes.Add(name))
            CLog.Error($"未找到UI节点:{name}");
        return canvas;
    }

    /// <summary>Builds a layout on a layer, for those who are no window.</summary>
    /// <param name="uiPath">Below "ui/".</param>
    /// <param name="loadComplete">Gets the piece two frames later, still inactive.</param>
    public void LoadUI(string uiPath, string uiNode, Action<UiNode, ResourcesInfo>? loadComplete)
    {
        Load().Watch(uiPath);

        async Task Load()
        {
            var info = await LoadTemplate(uiPath);
            if (info.mainObject is not Template template)
                return;
            CLog.AssetBundleLog($"LoadPrefab{uiPath}完成[{info.bundleName}]");
            var piece = (UiNode)template.Create(GetUINode(uiNode), active: false);
            piece.Stretch();
            await Wait.Frame();
            await Wait.Frame();
            loadComplete?.Invoke(piece, info);
        }
    }

    /// <summary>The highest <see cref="BaseUI.windowOrder"/>.</summary>
    public int GetWindowNum() => _windows.Values.Select(window => window.windowOrder).DefaultIfEmpty().Max();

    /// <summary>Moves an element as windows come and go. The task completes when it is there.</summary>
    /// <param name="delay">Until then it stays as the animation begins.</param>
    public static Task UIAnim(UiNode? target, EUIAnim animation, float delay = 0) => UIUtils.ObjectAnim(target, animation, animation switch
    {
        EUIAnim.FadeOut => FadeOutTime,
        EUIAnim.ScaleOut => ScaleOutTime,
        _ => UIScaleInTime,
    }, delay);

    /// <summary>Where a class has its layout, below "ui/".</summary>
    internal static string PathOf(Type type)
    {
        var space = type.Namespace ?? "";
        return $"{space[(space.LastIndexOf('.') + 1)..]}/{type.Name}";
    }

    /// <summary>The place of the next window on a layer. Only full windows are counted: all others lie as they were opened.</summary>
    internal static int NextOrder(EUINode layer) =>
        layer == EUINode.UIWindow ? Math.Max(GameFrameEntry.GetModule<UIModule>().GetWindowNum(), FUIManager.Instance.GetWindowNum()) + 1 : 0;

    /// <summary>Lets a layout go, unless another window of that kind has been opened meanwhile.</summary>
    internal void Unload(string path)
    {
        if (!_windows.Values.Any(window => window.UIPath == path))
            GameFrameEntry.GetModule<ResourcesModule>().UnloadUnusedBundle($"UI/{path}.prefab");
    }

    internal void Close(BaseUI window)
    {
        if (window.IsClosing)
            return;
        // At once, so that it can be opened anew while this one still closes.
        _windows.Remove(KeyOf(window.GetType()));
        window.CloseAsync().Watch(window.GetType().Name);
        ViewQueneManager.Instance.GoOnAfter(window);
    }

    internal static Task<ResourcesInfo> LoadTemplate(string path)
    {
        var loading = new TaskCompletionSource<ResourcesInfo>();
        ResLoadHelper.LoadAssetNow($"UI/{path}.prefab", loading.SetResult);
        return loading.Task;
    }

    /// <summary>A window that can't even be made is logged, and there is none.</summary>
    private BaseUI? Open(Func<BaseUI> make, object?[] args)
    {
        BaseUI? window = null;
        Guard.Run(() => window = make());
        if (window is null)
            return null;
        CloseForName(KeyOf(window.GetType()));
        _windows.Add(KeyOf(window.GetType()), window);
        window.Begin(args, NextOrder(window.UINode));
        return window;
    }

    private static string KeyOf(Type window) => window.FullName!;

    private BaseUI[] YoungestFirst() => [.. _windows.Values.Reverse()];

    /// <summary>Windows are asked for in every frame, and native code makes a type's name anew each time.</summary>
    private static class Key<T>
    {
        public static readonly string Name = KeyOf(typeof(T));
    }
}
