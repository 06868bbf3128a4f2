using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Opens and closes windows, one of each class at a time.</summary>
public sealed class UIModule : GameFrameModule
{
    public const float UIScaleInTime = 0.5f;

    private const float ScaleOutTime = 0.2f;
    private const float FadeOutTime = 0.35f;

    private readonly OrderedDictionary<string, BaseUI> _windows = [];

    public override int Priority => ModulePriority.UIModule;

    /// <summary>The open windows by their class names, in the order in which they were asked for.</summary>
    public IReadOnlyDictionary<string, BaseUI> UIList => _windows;

    public override void Init()
    {
        LayoutWords.Teach();
        ReportInitialized();
    }

    public override void Shutdown()
    {
        CloseAllNow();
        foreach (var layer in Enum.GetValues<EUINode>())
            GetUINode(layer).DestroyChildren();
        base.Shutdown();
    }

    /// <summary>Opens a window. It is returned at once, but its elements come some frames later: <see cref="BaseUI.Await"/>. One that is open already stays as it is.</summary>
    public T Show<T>(params object?[] args) where T : BaseUI, new() => GetUI<T>() ?? (T)Open(new T(), args);

    /// <summary>Opens a window by the names of its namespace and class; null when the game has none.</summary>
    public BaseUI? Open(string nameSpace, string name, params object?[] args)
    {
        if (GetUI(name) is { } window)
            return window;
        var fullName = $"{nameSpace}.{name}";
        var type = Utility.LibraryUtility.LoadGameLibrary()?.GetType(fullName) ?? GetType().Assembly.GetType(fullName);
        if (type?.IsSubclassOf(typeof(BaseUI)) == true)
            return Open((BaseUI)Activator.CreateInstance(type)!, args);
        CLog.Error($"There is no window '{nameSpace}.{name}'.");
        return null;
    }

    public T? GetUI<T>() where T : BaseUI => GetUI(typeof(T).Name) as T;

    public BaseUI? GetUI(string name) => _windows.GetValueOrDefault(name);

    public void Close<T>() where T : BaseUI => CloseForName(typeof(T).Name);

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
    }

    /// <inheritdoc cref="CloseAll"/>
    public void CloseAllExclude<T>() where T : BaseUI
    {
        ViewQueneManager.Instance.DropWaiting();
        foreach (var window in YoungestFirst())
            if (window.GetType().Name != typeof(T).Name)
                Close(window);
    }

    /// <summary>As <see cref="CloseAll"/>, but within the call: without animations and the message "CloseUI".</summary>
    public void CloseAllNow()
    {
        ViewQueneManager.Instance.Forget();
        foreach (var window in YoungestFirst())
        {
            _windows.Remove(window.GetType().Name);
            window.CloseImmediately();
        }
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

    /// <summary>The layer of that name.</summary>
    public static UiNode GetUINode(string name)
    {
        if (Enum.TryParse<EUINode>(name, out var layer))
            return GetUINode(layer);
        CLog.Error($"未找到UI节点:{name}");
        return GetUINode(EUINode.UIMain);
    }

    /// <summary>The highest <see cref="BaseUI.windowOrder"/>.</summary>
    public int GetWindowNum() => _windows.Values.Select(window => window.windowOrder).DefaultIfEmpty().Max();

    /// <summary>Moves an element as windows come and go. The task completes when it is there.</summary>
    public static Task UIAnim(UiNode? target, EUIAnim animation) => target.OrNull() is null ? Task.CompletedTask : animation switch
    {
        EUIAnim.FadeIn => target!.Fade(0, UIScaleInTime).From().Ended,
        EUIAnim.FadeOut => target!.Fade(0, FadeOutTime).Ended,
        EUIAnim.ScaleIn => target!.Scale(0, UIScaleInTime).From().With(Ease.OutBack).Ended,
        EUIAnim.ScaleOut => target!.Scale(0, ScaleOutTime).With(Ease.InBack).Ended,
        _ => Task.CompletedTask,
    };

    internal void Close(BaseUI window)
    {
        if (window.IsClosing)
            return;
        // At once, so that it can be opened anew while this one still closes.
        _windows.Remove(window.GetType().Name);
        window.CloseAsync().Watch(window.GetType().Name);
        ViewQueneManager.Instance.GoOnAfter(window);
    }

    internal static Task<Template?> LoadTemplate(string path)
    {
        var loading = new TaskCompletionSource<Template?>();
        ResLoadHelper.LoadAssetNow($"UI/{path}.prefab", info => loading.SetResult(info.mainObject as Template));
        return loading.Task;
    }

    private BaseUI Open(BaseUI window, object?[] args)
    {
        CloseForName(window.GetType().Name);
        _windows.Add(window.GetType().Name, window);
        window.Open(args, window.UINode == EUINode.UIWindow ? GetWindowNum() + 1 : 0);
        return window;
    }

    private BaseUI[] YoungestFirst() => [.. _windows.Values.Reverse()];
}
