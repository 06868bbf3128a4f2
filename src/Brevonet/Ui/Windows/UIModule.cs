/*
 * Keeps the registry of open windows and takes each one from request to closing. Show and the
 * public Open both end in the private Open, which constructs the window, closes the holder of the
 * same key, registers the new one and calls Begin. Close takes a window out of the registry before
 * its closing runs, and CloseAllNow ends windows through CloseImmediately instead. Layers are
 * found through GetUINode, and LoadTemplate turns the callback of the resource loader into a task
 * that LoadUI awaits.
 */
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

    /// <summary>
    /// WindowPlace also adds this to the real time when a window starts to scale out, and the next
    /// opening animation waits until then.
    /// </summary>
    internal const float ScaleOutTime = 0.2f;
    private const float FadeOutTime = 0.35f;
    private const float CameraDistance = 100;

    private static readonly PerSession<List<BaseUI>> Stack = new(() => []);

    /// <summary>
    /// A window leaves this dictionary when its closing begins, so one that is still animating out
    /// is not found, refreshed or counted here.
    /// </summary>
    private readonly OrderedDictionary<string, BaseUI> _windows = [];
    private readonly HashSet<string> _missingNodes = [];
    private Camera? _camera;

    public override int Priority => ModulePriority.UIModule;

    public IReadOnlyDictionary<string, BaseUI> UIList => _windows; // by class name without namespace, in opening order

    public static List<BaseUI> OpenUIStack => Stack.Value; // for callers that keep their own order

    /// <summary>
    /// With this on, WindowPlace sorts orders 1 and 2 at 100 and 300 instead of 10 and 13. It is
    /// read when a place is created or moved, so a change doesn't re-sort windows that are already
    /// in place.
    /// </summary>
    public bool UIWindowCanvasSortingOrderBy300 { get; set; } // leaves more room for effects between windows

    public UiNode canvas => GetUINode(EUINode.UIMain); // as large as the view
    public UiNode Canvas => canvas;
    public UiNode UIRoot => canvas;

    public static bool IsVeiled => WindowPlace.IsAnyVeiled();

    public UiNode? Loading => LoadingCover.Shown;

    /// <summary>Converts between element and screen positions. It draws nothing.</summary>
    public Camera UICamera
    {
        get
        {
            _camera ??= new Node("UICamera", Stage.Lasting) { Position = new(0, 0, -CameraDistance) }.Add(new Camera { IsFlat = true, Enabled = false });
            // Set on every access, so that conversions follow the current size of the view.
            _camera.HalfHeight = canvas.ToWorld(new(0, View.UiSize.Y / 2, 0)).Y;
            return _camera;
        }
    }

    public override void Init()
    {
        CLog.Log("开始加载UIModule");
        LayoutWords.Teach();
        // The canvas belongs to the UI root and not to this module, so it may already carry the
        // component.
        if (canvas.Get<CanvasAdaptive>() is null)
            canvas.Add(new CanvasAdaptive());
        ReportInitialized();
    }

    public override void Shutdown()
    {
        // Windows are closed before their layers are emptied, so that they can end while their
        // elements still exist.
        CloseAllNow();
        FUIManager.Instance.Shutdown();
        foreach (var layer in Enum.GetValues<EUINode>())
            GetUINode(layer).DestroyChildren();
        _camera?.Node.Destroy();
        _camera = null;
        base.Shutdown();
    }

    /// <summary>Opens a window and returns it at once; its elements follow some frames later. Has no effect if it is already open.</summary>
    public T Show<T>(params object?[] args) where T : BaseUI, new() => GetUI<T>() ?? (T)Open(static () => new T(), args)!;

    public BaseUI? Open(string nameSpace, string name, params object?[] args)
    {
        var fullName = $"{nameSpace}.{name}";
        // The registry knows only short names, hence the second check. With A.Shop open, a request
        // for B.Shop finds A.Shop, fails the comparison and goes on to open B.Shop, which closes
        // A.Shop.
        if (GetUI(name) is { } window && window.GetType().FullName == fullName)
            return window;
        // The game library is searched first, so its class wins over one with the same full name
        // in this assembly.
        var type = Utility.LibraryUtility.LoadGameLibrary()?.GetType(fullName) ?? GetType().Assembly.GetType(fullName);
        if (type?.IsSubclassOf(typeof(BaseUI)) == true)
            return Open(() => (BaseUI)Activator.CreateInstance(type)!, args);
        CLog.Error($"There is no window '{nameSpace}.{name}'.");
        return null;
    }

    /// <summary>
    /// Finds a window by the exact class name: asking for a base class doesn't find its subclasses.
    /// The cast gives null if the name is held by a class from another namespace.
    /// </summary>
    public T? GetUI<T>() where T : BaseUI => _windows.GetValueOrDefault(Key<T>.Name) as T;

    public BaseUI? GetUI(string name) => _windows.GetValueOrDefault(name);

    public void Close<T>() where T : BaseUI => CloseForName(KeyOf(typeof(T)));

    public void CloseForName(string name)
    {
        if (GetUI(name) is { } window)
            Close(window);
    }

    public void CloseAll()
    {
        ViewQueneManager.Instance.Forget();
        // Close changes the registry, which is possible here because YoungestFirst returns a copy.
        foreach (var window in YoungestFirst())
            Close(window);
        OpenUIStack.Clear();
    }

    public void CloseAllExclude<T>() where T : BaseUI
    {
        ViewQueneManager.Instance.DropWaiting();
        // Compares whole types, unlike the lookups by name, so a window of the same name from
        // another namespace is closed too.
        foreach (var window in YoungestFirst())
            if (window.GetType() != typeof(T))
                Close(window);
    }

    public void CloseAllNow()
    {
        ViewQueneManager.Instance.Forget();
        foreach (var window in YoungestFirst())
        {
            // Removed first, so that code running during the close no longer finds the window.
            _windows.Remove(KeyOf(window.GetType()));
            window.CloseImmediately();
        }
        OpenUIStack.Clear();
    }

    public void Refresh<T>() where T : BaseUI => GetUI<T>()?.RefreshBound();

    public void SetActive<T>(bool visible) where T : BaseUI => GetUI<T>()?.SetVisible(visible);

    public void RefreshLang()
    {
        foreach (var layer in Enum.GetValues<EUINode>())
        {
            // Hidden texts are included, as they would otherwise show the old language when they
            // appear. Each refresh is guarded, so one failure doesn't stop the rest.
            foreach (var text in GetUINode(layer).All<IUILang>(inactive: true))
                Guard.Run(text.Refresh);
            foreach (var list in GetUINode(layer).All<RowList>())
                Guard.Run(list.Refresh);
        }
        // Iterates over a copy, because a refresh may open or close windows.
        foreach (var window in _windows.Values.ToArray())
            window.RefreshBound();
    }

    /// <summary>
    /// The cast relies on EUINode and UiLayer having the same numeric values, so change both
    /// together.
    /// </summary>
    public static UiNode GetUINode(EUINode layer) => UiRoot.Of((UiLayer)layer);

    public UiNode GetUINode(string name)
    {
        if (Enum.TryParse<EUINode>(name, out var layer))
            return GetUINode(layer);
        if (name == nameof(Loading))
            return Loading ?? StoryLayer.Root;
        // Add returns false for a known name, so each missing name is logged only once.
        if (_missingNodes.Add(name))
            CLog.Error($"未找到UI节点:{name}");
        return canvas;
    }

    public UiNode _GetUINode(string name) => GetUINode(name);

    public void LoadUI(string uiPath, string uiNode, Action<UiNode, ResourcesInfo>? loadComplete)
    {
        Load().Watch(uiPath);

        async Task Load()
        {
            var info = await LoadTemplate(uiPath);
            // If the asset is no template, loadComplete is not called.
            if (info.mainObject is not Template template)
                return;
            CLog.AssetBundleLog($"LoadPrefab{uiPath}完成[{info.bundleName}]");
            var piece = (UiNode)template.Create(GetUINode(uiNode), active: false);
            piece.Stretch();
            await Wait.Frame();
            await Wait.Frame();
            loadComplete?.Invoke(piece, info); // still inactive
        }
    }

    /// <summary>
    /// Returns 0 if no window is open, so the first order given by NextOrder is at least 1.
    /// </summary>
    public int GetWindowNum() => _windows.Values.Select(window => window.windowOrder).DefaultIfEmpty().Max();

    public static Task UIAnim(UiNode? target, EUIAnim animation, float delay = 0) => UIUtils.ObjectAnim(target, animation, animation switch
    {
        EUIAnim.FadeOut => FadeOutTime,
        EUIAnim.ScaleOut => ScaleOutTime,
        _ => UIScaleInTime,
    }, delay);

    public Task UIAnim(UiNode? target, EUIAnim animation) => UIAnim(target, animation, delay: 0); // outside code calls it on the module

    internal static string PathOf(Type type)
    {
        // Keeps only the last part of the namespace: class Bag in Game.Ui.Shop gives "Shop/Bag".
        // Without a dot, LastIndexOf returns -1 and the whole namespace is kept.
        var space = type.Namespace ?? "";
        return $"{space[(space.LastIndexOf('.') + 1)..]}/{type.Name}";
    }

    // Windows on the other layers lie in the order of opening.
    internal static int NextOrder(EUINode layer) =>
        layer == EUINode.UIWindow ? Math.Max(GameFrameEntry.GetModule<UIModule>().GetWindowNum(), FUIManager.Instance.GetWindowNum()) + 1 : 0;

    internal void Unload(string path)
    {
        // Another window of the same class may be open by now.
        if (!_windows.Values.Any(window => window.UIPath == path))
            GameFrameEntry.GetModule<ResourcesModule>().UnloadUnusedBundle($"UI/{path}.prefab");
    }

    internal void Close(BaseUI window)
    {
        // A second request during the closing animation must not close the window again, nor
        // remove a successor that has taken over its key.
        if (window.IsClosing)
            return;
        // Removed at once, so that the window can be reopened during its closing animation.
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

    // Returns null if the constructor fails, which is logged.
    private BaseUI? Open(Func<BaseUI> make, object?[] args)
    {
        BaseUI? window = null;
        Guard.Run(() => window = make());
        if (window is null)
            return null;
        // Must come before Add, which throws on a duplicate key. The replaced window then no
        // longer counts when NextOrder looks for the highest order.
        CloseForName(KeyOf(window.GetType()));
        _windows.Add(KeyOf(window.GetType()), window);
        window.Begin(args, NextOrder(window.UINode));
        return window;
    }

    // Of two windows that only differ in their namespaces, one closes the other.
    private static string KeyOf(Type window) => window.Name;

    private BaseUI[] YoungestFirst() => [.. _windows.Values.Reverse()];

    // Caches type names: windows are looked up every frame, and native code builds the name anew each time.
    private static class Key<T>
    {
        /// <summary>
        /// Computed once for each T, as every closed generic type has its own static field.
        /// </summary>
        public static readonly string Name = KeyOf(typeof(T));
    }
}
