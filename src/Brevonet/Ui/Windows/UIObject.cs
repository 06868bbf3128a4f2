using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Code for a piece of a layout: finds its elements by their names, and shows or hides it as a whole.</summary>
public abstract class UIObject : UIPart
{
    private UiNode? _sceneObject;
    private bool _isBinding;

    /// <summary>The piece of the layout. There is none until it has been loaded.</summary>
    public UiNode sceneObject => _sceneObject ?? throw new InvalidOperationException($"{GetType().Name} is not loaded yet. Its elements can be used from InitializeComponent on.");

    /// <summary>All elements that the layout has named.</summary>
    public IReadOnlyDictionary<string, Node> objectList => sceneObject.Names;

    public UiNode transform => sceneObject;

    public UiNode rectTransform => sceneObject;

    /// <summary>A hidden piece goes on working. May be set before the layout is there.</summary>
    public bool IsVisible { get; private set; } = true;

    public bool IsDisposed { get; private set; }

    protected bool IsBound => _sceneObject is not null;

    /// <summary>What <see cref="SetVisible"/> shows and hides.</summary>
    private protected virtual UiNode? Outside => _sceneObject;

    /// <summary>Fetch elements here, and only that.</summary>
    public virtual void InitializeComponent() { }

    /// <summary>Follows <see cref="InitializeComponent"/>, before the piece is shown or hidden.</summary>
    public virtual void Initialize() { }

    /// <summary>Rows fill their looks here, before <see cref="OnInitialized"/>.</summary>
    public virtual void InitializeSkin() { }

    /// <summary>Everything is there: read arguments, fill texts, listen to buttons and messages.</summary>
    public virtual void OnInitialized() { }

    /// <summary>Shows how things stand. Windows do it after <see cref="OnInitialized"/> and when the language has changed.</summary>
    public virtual void Refresh() { }

    /// <summary>The end: stop what <see cref="OnInitialized"/> has started.</summary>
    public virtual void Dispose()
    {
        IsDisposed = true;
        EndListening();
    }

    public UiNode Get(string name) => Get<UiNode>(name);

    /// <summary>The element of that name, or its component of that type. A missing one is logged and gives null; a window that lacks one while it starts is closed.</summary>
    public T Get<T>(string name) where T : class
    {
        if (sceneObject.Named<T>(name) is { } found)
            return found;
        if (sceneObject.Named<Node>(name) is not null)
            return null!;
        var problem = $"未找到GameObject对象,请在UIOutlet中设置:{name}";
        if (_isBinding)
            throw new InvalidOperationException(problem);
        CLog.Error(problem);
        return null!;
    }

    /// <summary>The same by a path of children, like "Frame/Title".</summary>
    /// <param name="parent">Null: the piece itself.</param>
    public T GetComponen<T>(string path, Node? parent = null) where T : class
    {
        parent ??= sceneObject;
        if (parent.Child(path) is { } child)
            return child.Get<T>()!;
        CLog.Error($"父对象[{parent.Name}],子路径[{path}]下未找到[{typeof(T).Name}]类型的对象");
        return null!;
    }

    /// <inheritdoc cref="GetComponen{T}(string, Node?)"/>
    public T GetComponen<T>(string path, Component? parent) where T : class => GetComponen<T>(path, parent?.Node);

    public void SetVisible(bool visible)
    {
        VisibleBefore(visible);
        VisibleImp(visible);
        IsVisible = visible;
    }

    /// <summary>All named elements, one by one.</summary>
    public void HideAllObject()
    {
        foreach (var element in objectList.Values)
            element.SetVisible(false);
    }

    public void ShowObject(params IEnumerable<Node> objects)
    {
        foreach (var element in objects)
            element.SetVisible(true);
    }

    /// <summary>It is about to be shown or hidden.</summary>
    protected virtual void VisibleBefore(bool visible) { }

    protected virtual void VisibleImp(bool visible) => Outside?.SetVisible(visible);

    /// <summary>The first step: the piece gets its own size, whatever its layout was drawn at.</summary>
    protected virtual void Normalize() => sceneObject.LocalScale = Vector3.One;

    /// <returns>False when the start failed half way: some buttons may do nothing.</returns>
    private protected bool Bind(UiNode node)
    {
        _sceneObject = node;
        Normalize();
        node.Active = _isBinding = true;
        var isReady = Run(InitializeComponent) && Run(Initialize);
        Run(() => SetVisible(IsVisible));
        isReady = isReady && Run(InitializeSkin) && Run(OnInitialized);
        _isBinding = false;
        return isReady;

        bool Run(Action step) => Guard.Run(step, GetType().Name);
    }
}
