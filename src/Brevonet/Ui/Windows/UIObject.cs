using Diorama;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Code for a piece of a layout: finds its elements by their names, and shows or hides it as a whole.</summary>
public abstract class UIObject
{
    private readonly List<(string Message, MsgDispatcher.EventHandler Handler)> _listening = [];
    private UiNode? _sceneObject;

    /// <summary>The piece of the layout. There is none until it has been loaded.</summary>
    public UiNode sceneObject => _sceneObject ?? throw new InvalidOperationException($"{GetType().Name} is not loaded yet. Its elements can be used from InitializeComponent on.");

    /// <summary>A hidden piece goes on working. May be set before the layout is there.</summary>
    public bool IsVisible { get; private set; } = true;

    public bool IsDisposed { get; private set; }

    protected bool IsBound => _sceneObject is not null;

    /// <summary>What <see cref="SetVisible"/> shows and hides.</summary>
    private protected virtual UiNode? Outside => _sceneObject;

    /// <summary>The first call: fetch elements here, and only that.</summary>
    public virtual void InitializeComponent() { }

    /// <summary>Everything is there: read arguments, fill texts, listen to buttons and messages.</summary>
    public virtual void OnInitialized() { }

    /// <summary>Shows how things stand. Windows do it after <see cref="OnInitialized"/> and when the language has changed.</summary>
    public virtual void Refresh() { }

    /// <summary>The end: stop what <see cref="OnInitialized"/> has started.</summary>
    public virtual void Dispose()
    {
        IsDisposed = true;
        foreach (var (message, handler) in _listening)
            MsgDispatcher.RemoveEventListener(message, handler);
        _listening.Clear();
    }

    public UiNode Get(string name) => Get<UiNode>(name);

    /// <summary>The element of that name, or its component of that type. When it is missing, an error is logged and null returned: the rest of the window still works.</summary>
    public T Get<T>(string name) where T : class
    {
        if (sceneObject.Named<T>(name) is { } found)
            return found;
        CLog.Error($"未找到GameObject对象,请在UIOutlet中设置:{name}");
        return null!;
    }

    public void SetVisible(bool visible)
    {
        IsVisible = visible;
        Outside?.SetVisible(visible);
    }

    /// <summary>Hears of a message until the end.</summary>
    protected void Listen(Message message, Action handler) => Listen(message.Id, _ => handler());

    /// <inheritdoc cref="Listen(Message, Action)"/>
    protected void Listen<T>(Message<T> message, Action<T> handler) => Listen(message.Id, args => handler(Arguments<T>.Unpack(args)));

    /// <summary>Hears of a message until the end, and of none that is still under way then.</summary>
    protected void Listen(string message, MsgDispatcher.EventHandler handler)
    {
        MsgDispatcher.EventHandler whileOpen = args =>
        {
            if (!IsDisposed)
                handler(args);
        };
        MsgDispatcher.AddEventListener(message, whileOpen);
        _listening.Add((message, whileOpen));
    }

    private protected void Bind(UiNode node)
    {
        _sceneObject = node;
        node.Active = true;
        SetVisible(IsVisible);
        Guard.Run(InitializeComponent, GetType().Name);
        Guard.Run(OnInitialized, GetType().Name);
    }
}
