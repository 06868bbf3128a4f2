using Brevonet.Console;
using Diorama;
using Diorama.Scenes;
using VyrSDK;

namespace Brevonet;

/// <summary>
/// Opens and closes the windows that come from packages: folders "toolkit/" + name, which hold a layout for each window. They share the screen with those of
/// <see cref="UIModule"/>: whatever was opened last on a layer lies above the others.
/// </summary>
public sealed class FUIManager : BaseInstance<FUIManager>
{
    private readonly OrderedDictionary<string, FBaseUI> _views = [];
    private readonly Dictionary<string, Task<AssetPack?>> _packages = [];

    /// <summary>In the order in which they were shown. A window that was shown again stands in it again.</summary>
    private readonly List<FBaseUI> _shown = [];

    /// <summary>Windows are open, not counting those of the layer UIMain.</summary>
    public bool HasWindows => _views.Values.Any(static view => view.UINode != EUINode.UIMain);

    /// <summary>Opens a window, or shows an open one anew, above the others of its layer. It can be used at once when its package is loaded; else it comes when that is.</summary>
    public T Show<T>(params object?[] args) where T : FBaseUI, new() => (T)Open(new T(), args);

    /// <summary>As <see cref="Show"/>, for a class that is chosen while the game runs.</summary>
    /// <param name="view">A new window. When one of its name is open, that is shown and this one dropped.</param>
    public FBaseUI Open(FBaseUI view, params object?[] args)
    {
        ReportManager.Instance.NewReportOpenUI(view.resName);
        if (_views.GetValueOrDefault(view.resName) is { } open)
        {
            _shown.Add(open);
            open.ShowAgain(args);
            return open;
        }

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

    public void Close<T>() where T : FBaseUI, new() => CloseUIByResName(new T().resName);

    /// <summary>It stays open, unseen.</summary>
    public void Hide<T>() where T : FBaseUI, new() => _views.GetValueOrDefault(new T().resName)?.HideUI();

    public void CloseUIByResName(string resName)
    {
        ReportManager.Instance.NewReportCloseUI(resName);
        _views.GetValueOrDefault(resName)?.CloseUI();
    }

    /// <summary>Closes all windows but those of the layer UIMain.</summary>
    /// <param name="exceptResName">Stays as well.</param>
    public void CloseAll(string exceptResName = "")
    {
        foreach (var view in _views.Values.ToArray())
        {
            if (view.UINode == EUINode.UIMain || view.resName == exceptResName)
                continue;
            view.CloseUI();
            NLogger.Log($"item 关闭一个UI {view.resName}");
        }
    }

    /// <summary>Closes the window that was shown last, and shows the one before it again.</summary>
    public void ReturnLastTop()
    {
        if (_shown is not [.., var last])
            return;
        last.CloseUI();
        NLogger.Log($"_StaUIs.Count {_shown.Count}");
        if (_shown is not [.., var before])
            return;
        NLogger.Log($"baseUI 窗体重新显示{before.resName}");
        before.ShowUI(before.GetArgas());
    }

    /// <summary>Loads a package ahead, with all that its windows show.</summary>
    /// <param name="onLoaded">Runs also when there is no such package, which is logged.</param>
    public void LoadUIPackage(string pkgName, Action? onLoaded)
    {
        Load().Watch(pkgName);

        async Task Load()
        {
            await Package(pkgName);
            onLoaded?.Invoke();
        }
    }

    /// <summary>Opens a window of <see cref="UIModule"/> above all that is open here.</summary>
    public void ShowCanvas<T>(params object?[] args) where T : BaseUI, new() => GameFrameEntry.GetModule<UIModule>().Show<T>(args)?.MoveTo(EUINode.UIPopup);

    internal int GetWindowNum() => _views.Values.Select(view => view.WindowOrder).DefaultIfEmpty().Max();

    /// <summary>The game ends while the program goes on.</summary>
    internal void Shutdown()
    {
        foreach (var view in _views.Values.ToArray())
            view.CloseUI();
        _packages.Clear();
    }

    internal void Forget(FBaseUI view)
    {
        _views.Remove(view.resName);
        _shown.RemoveAll(shown => shown == view);
    }

    private static void Build(FBaseUI view, AssetPack? package)
    {
        if (view.IsOver)
            return;
        if (package?.Load<Template>(view.resName) is { } template)
        {
            view.Build(template);
            return;
        }
        CLog.Error($"The window {view.GetType().Name} has no layout 'toolkit/{view.pkgName}/{view.resName}'.");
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
        var loading = new TaskCompletionSource<ResourcesInfo>();
        ResLoadHelper.LoadAsset($"toolkit/{name}", loading.SetResult);
        var package = (await loading.Task).MyAssetBundle;
        if (package is null)
            CLog.Error($"There is no package 'toolkit/{name}'.");
        else
            await package.LoadLayouts();
        return package;
    }
}
