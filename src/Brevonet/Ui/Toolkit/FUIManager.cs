/*
 * Keeps one window per resName in _views, and the order of showing in _shown. Open registers a
 * window first, then builds it at once if its package has loaded, or else after awaiting the
 * package. Closing calls the window's CloseUI, while Forget is what takes a window out of both
 * collections. Packages are loaded once and shared by their windows until Shutdown clears them.
 */
using Brevonet.Console;
using Diorama;
using Diorama.Scenes;
using VyrSDK;

namespace Brevonet;

/// <summary>Opens and closes windows from packages, which are folders in "toolkit/" with a layout for each window.</summary>
public sealed class FUIManager : BaseInstance<FUIManager>
{
    private readonly OrderedDictionary<string, FBaseUI> _views = [];
    /// <summary>
    /// Holds tasks rather than packages, so that a second request during loading awaits the same
    /// load. A missing package stays here as a null result, so it isn't looked for again before
    /// Shutdown.
    /// </summary>
    private readonly Dictionary<string, Task<AssetPack?>> _packages = [];

    // In the order of showing. A window that was shown twice is listed twice.
    private readonly List<FBaseUI> _shown = [];

    /// <summary>
    /// Also counts windows whose layout is still loading, as Open registers them before that.
    /// </summary>
    public bool HasWindows => _views.Values.Any(static view => view.UINode != EUINode.UIMain);

    /// <summary>
    /// If the name is already open, Open returns the existing window and drops the new one. The
    /// cast therefore needs each resName to belong to a single window type.
    /// </summary>
    public T Show<T>(params object?[] args) where T : FBaseUI, new() => (T)Open(new T(), args);

    public FBaseUI Open(FBaseUI view, params object?[] args)
    {
        ReportManager.Instance.NewReportOpenUI(view.resName);
        if (_views.GetValueOrDefault(view.resName) is { } open)
        {
            _shown.Add(open);
            open.ShowAgain(args);
            return open;
        }

        // Registered before the package has loaded, so that a second Open in the meantime finds
        // this window instead of adding another.
        _views.Add(view.resName, view);
        _shown.Add(view);
        view.Begin(args, UIModule.NextOrder(view.UINode));
        var package = Package(view.pkgName);
        if (package.IsCompleted)
            Build(view, package.Result);
        else
            BuildLater(view, package).Watch(view.resName);
        return view;
    }

    public T? Get<T>() where T : FBaseUI => _views.Values.OfType<T>().FirstOrDefault();

    public FBaseUI? Find(string resName) => _views.GetValueOrDefault(resName);

    /// <summary>
    /// Creates an instance only to read its resName, so the constructors of windows must be cheap
    /// and free of side effects.
    /// </summary>
    public void Close<T>() where T : FBaseUI, new() => CloseUIByResName(new T().resName);

    public void Hide<T>() where T : FBaseUI, new() => _views.GetValueOrDefault(new T().resName)?.HideUI();

    public void CloseUIByResName(string resName)
    {
        ReportManager.Instance.NewReportCloseUI(resName);
        _views.GetValueOrDefault(resName)?.CloseUI();
    }

    public void CloseAll(string exceptResName = "")
    {
        // Loops over a copy, because a closing window may be removed from _views through Forget,
        // which would break the enumeration.
        foreach (var view in _views.Values.ToArray())
        {
            if (view.UINode == EUINode.UIMain || view.resName == exceptResName)
                continue;
            view.CloseUI();
            NLogger.Log($"item 关闭一个UI {view.resName}");
        }
    }

    /// <summary>Closes the most recent window and shows the previous one again.</summary>
    public void ReturnLastTop()
    {
        if (_shown is not [.., var last])
            return;
        last.CloseUI();
        NLogger.Log($"_StaUIs.Count {_shown.Count}");
        // Looks at the list anew, because closing may have removed several entries of the same
        // window.
        if (_shown is not [.., var before])
            return;
        NLogger.Log($"baseUI 窗体重新显示{before.resName}");
        // Shows the window directly with its own arguments. Going through Open would list it in
        // _shown once more.
        before.ShowUI(before.GetArgas());
    }

    public void LoadUIPackage(string pkgName, Action? onLoaded)
    {
        Load().Watch(pkgName);

        async Task Load()
        {
            await Package(pkgName);
            onLoaded?.Invoke(); // also if there is no such package
        }
    }

    /// <summary>Opens a window of <see cref="UIModule"/> above all open windows.</summary>
    public void ShowCanvas<T>(params object?[] args) where T : BaseUI, new() => GameFrameEntry.GetModule<UIModule>().Show<T>(args)?.MoveTo(EUINode.UIPopup);

    /// <summary>
    /// The highest WindowOrder of the registered windows, or 0 if there are none.
    /// </summary>
    internal int GetWindowNum() => _views.Values.Select(view => view.WindowOrder).DefaultIfEmpty().Max();

    internal void Shutdown()
    {
        foreach (var view in _views.Values.ToArray())
            view.CloseUI();
        _packages.Clear();
    }

    internal void Forget(FBaseUI view)
    {
        _views.Remove(view.resName);
        // Removes repeated entries too: when A goes, [A, B, A] becomes [B].
        _shown.RemoveAll(shown => shown == view);
    }

    private static void Build(FBaseUI view, AssetPack? package)
    {
        // The window may have been closed while its package was loading.
        if (view.IsOver)
            return;
        if (package?.Load<Template>(view.resName) is { } template)
        {
            view.Build(template);
            return;
        }
        CLog.Error($"The window {view.GetType().Name} has no layout 'toolkit/{view.pkgName}/{view.resName}'.");
        // Without a layout there is nothing to show, and a window left registered would make the
        // next Open reuse it.
        view.CloseUI();
    }

    private static async Task BuildLater(FBaseUI view, Task<AssetPack?> package) => Build(view, await package);

    private Task<AssetPack?> Package(string name)
    {
        if (!_packages.TryGetValue(name, out var package))
            _packages.Add(name, package = Open(name));
        return package;
    }

    private static async Task<AssetPack?> Open(string name)
    {
        // Turns the callback of LoadAsset into something that can be awaited.
        var loading = new TaskCompletionSource<ResourcesInfo>();
        ResLoadHelper.LoadAsset($"toolkit/{name}", loading.SetResult);
        var package = (await loading.Task).MyAssetBundle;
        if (package is null)
            CLog.Error($"There is no package 'toolkit/{name}'.");
        else
            await package.LoadLayouts();
        // The task ends only after LoadLayouts, so Build can fetch a layout without waiting.
        return package;
    }
}
