namespace Brevonet;

/// <summary>Base for singleton controllers, created on first use. The game registers them with <see cref="MineGameLogicModule"/>.</summary>
public abstract class ControlBase<T> : IControl where T : ControlBase<T>, new()
{
    private static readonly PerGame<T?> Instance = new(() => null);

    public static T I => Instance.Value ??= new T();

    public virtual bool ActiveUpdate { get; set; }

    public virtual void OnInit() { }

    public virtual void Updata(float elapsed, float realElapsed) { }

    public virtual void OnDispose() { }
}
