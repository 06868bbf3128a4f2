using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Code for part of a layout: finds elements by name, and shows or hides the whole part.</summary>
public abstract class UIObject : UIPart
{
    private UiNode? _sceneObject;
    private bool _isBinding;

    /// <summary>The root element. Throws until the layout is loaded.</summary>
    public UiNode sceneObject => _sceneObject ?? throw new InvalidOperationException($"{GetType().Name} is not loaded yet. Its elements can be used from InitializeComponent on.");

    /// <summary>All named elements of the layout.</summary>
    public IReadOnlyDictionary<string, Node> objectList => sceneObject.Names;

    public UiNode transform => sceneObject;

    public UiNode rectTransform => sceneObject;

    /// <summary>Hidden objects keep running. Can be set before the layout is loaded.</summary>
    public bool IsVisible { get; private set; } = true;

    public bool IsDisposed { get; private set; }

    protected bool IsBound => _sceneObject is not null;

    // The element that SetVisible shows and hides.
    private protected virtual UiNode? Outside => _sceneObject;

    /// <summary>Override this to fetch elements, and for nothing else.</summary>
    public virtual void InitializeComponent() { }

    /// <summary>Called after <see cref="InitializeComponent"/>, before the object is first shown or hidden.</summary>
    public virtual void Initialize() { }

    /// <summary>Rows set up their appearance here, before <see cref="OnInitialized"/>.</summary>
    public virtual void InitializeSkin() { }

    /// <summary>Called when all elements exist: read arguments, fill texts, and add listeners here.</summary>
    public virtual void OnInitialized() { }

    /// <summary>Updates what is shown. Windows call it after <see cref="OnInitialized"/> and after a change of language.</summary>
    public virtual void Refresh() { }

    /// <summary>Called at the end: stop here what <see cref="OnInitialized"/> has started.</summary>
    public virtual void Dispose()
    {
        IsDisposed = true;
        EndListening();
    }

    public UiNode Get(string name) => Get<UiNode>(name);

    /// <summary>The element with that name, or its component of type T. A missing one is logged and returns null; if that happens while a window starts, the window closes.</summary>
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

    /// <summary>Like <see cref="Get"/>, but by a path of children, such as "Frame/Title".</summary>
    /// <param name="parent">Null: the root element.</param>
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

    /// <summary>Called before the object is shown or hidden.</summary>
    protected virtual void VisibleBefore(bool visible) { }

    protected virtual void VisibleImp(bool visible) => Outside?.SetVisible(visible);

    // Resets the scale, whatever the layout was drawn at.
    protected virtual void Normalize() => sceneObject.LocalScale = Vector3.One;

    /// <returns>False if the initialization failed; some buttons may not work then.</returns>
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
