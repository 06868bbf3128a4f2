using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Code for part of a layout: finds elements by name, and shows or hides the whole part.</summary>
public abstract class UIObject : UIPart
{
    private UiNode? _sceneObject;

    public UiNode sceneObject => _sceneObject ?? throw new InvalidOperationException($"{GetType().Name} is not loaded yet. Its elements can be used from InitializeComponent on, or after Await().");

    public IReadOnlyDictionary<string, Node> objectList => sceneObject.Names;

    public UiNode transform => sceneObject;

    public UiNode rectTransform => sceneObject;

    public bool IsVisible { get; private set; } = true; // hidden objects keep running

    public bool IsDisposed { get; private set; }

    protected bool IsBound => _sceneObject is not null;

    // The element that SetVisible shows and hides.
    private protected virtual UiNode? Outside => _sceneObject;

    public virtual void InitializeComponent() { } // fetch elements here, and do nothing else

    public virtual void Initialize() { } // before the object is first shown or hidden

    public virtual void InitializeSkin() { } // for the appearance of rows

    public virtual void OnInitialized() { } // read arguments, fill texts and add listeners here

    public virtual void Refresh() { } // also called after a change of language

    public virtual void Dispose()
    {
        IsDisposed = true;
        EndListening();
        // Subclasses stop here what OnInitialized has started.
    }

    public UiNode Get(string name) => Get<UiNode>(name);

    /// <summary>The element or its component. A missing element is logged, and the result is null.</summary>
    public T Get<T>(string name) where T : class
    {
        if (sceneObject.Named<T>(name) is { } found)
            return found;
        if (sceneObject.Named<Node>(name) is null)
            CLog.Error($"未找到GameObject对象,请在UIOutlet中设置:{name}");
        return null!;
    }

    /// <summary>Like <see cref="Get"/>, but by a path of children, such as "Frame/Title".</summary>
    public T GetComponen<T>(string path, Node? parent = null) where T : class
    {
        parent ??= sceneObject;
        if (parent.Child(path) is { } child)
            return child.Get<T>()!;
        CLog.Error($"父对象[{parent.Name}],子路径[{path}]下未找到[{typeof(T).Name}]类型的对象");
        return null!;
    }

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

    protected virtual void VisibleBefore(bool visible) { }

    protected virtual void VisibleImp(bool visible) => Outside?.SetVisible(visible);

    // Resets the scale, whatever the layout was drawn at.
    protected virtual void Normalize() => sceneObject.LocalScale = Vector3.One;

    private protected bool Bind(UiNode node)
    {
        _sceneObject = node;
        Normalize();
        node.Active = true;
        var isReady = Run(InitializeComponent) && Run(Initialize);
        Run(() => SetVisible(IsVisible));
        return isReady && Run(InitializeSkin) && Run(OnInitialized); // if not, some buttons may not work

        bool Run(Action step) => Guard.Run(step, GetType().Name);
    }
}
