using System.Numerics;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>An effect that is being shown. It ends after its time, when it is stopped, or with the node that it belongs to.</summary>
public class BaseEffect
{
    private static readonly PerSession<int> LastUid = new(() => 0);

    private readonly Node _place;
    private readonly bool _sorts;

    /// <summary>Parts of the layout that have an order of their own, counted from that of the effect.</summary>
    private readonly List<(UiNode Part, int Order)> _lifted = [];

    private bool _isThere;
    private bool _isOver;
    private bool _isTold;

    /// <param name="position">In the parent's measures, like <paramref name="rotation"/>.</param>
    /// <param name="sorts">Whether it lies above its window until it is told otherwise.</param>
    public BaseEffect(EffectData config, Vector3 position, Vector3 rotation, Node parent, bool sorts)
    {
        (UID, Config, _sorts) = (++LastUid.Value, config, sorts);
        _place = MakePlace(config.res, parent);
        (_place.LocalPosition, _place.LocalAngles) = (position, rotation);
        _place.Destroyed += () =>
        {
            if (!_isOver)
                End();
        };
        SetComponent();
        // Its layout comes on a later frame, when subclasses are complete.
        Start();
    }

    /// <summary>An effect that shows nothing by itself: a subclass fills it.</summary>
    public BaseEffect(Node parent) => (Config, _place) = (new EffectData(), MakePlace("", parent));

    /// <summary>0 for an effect without a row of the table.</summary>
    public int UID { get; }

    public EffectData Config { get; }

    /// <summary>Null until the layout is there.</summary>
    public Node? sceneObject => _isThere ? _place : null;

    /// <summary>It has ended by itself.</summary>
    public Action<BaseEffect>? onComplete { get; set; }

    /// <summary>The folder of its kind below "effect/", with the slash.</summary>
    public string getEffectFolder() => Enum.IsDefined(Config.type) ? $"{Config.type}/" : "";

    public bool IsLoaded() => _isThere;

    public bool IsLoadedOrDisposed() => _isThere || _isOver;

    public void SetActive(bool active) => _place.Active = active;

    /// <summary>In its parent's measures.</summary>
    public void SetPosition(Vector3 position) => _place.LocalPosition = position;

    public void SetWorldPosition(Vector3 position) => _place.Position = position;

    /// <summary>Where it lies among the windows. Only effects of the interface have such an order.</summary>
    public void SetOrder(UiLayer layer, int order)
    {
        if (_place is not UiNode element)
            return;
        element.Sort = new UiSort(layer, order);
        foreach (var (part, own) in _lifted)
            part.Sort = new UiSort(layer, order + own);
    }

    public void Stop() => Dispose();

    public virtual void Start() => Load().Watch(Config.res);

    /// <summary>Completes when it can be seen, or never will be.</summary>
    public virtual Task Await() => IsLoadedOrDisposed() ? Task.CompletedTask : Wait.Until(IsLoadedOrDisposed, time: TimeKind.Always);

    /// <summary>The layout is there, hidden or not.</summary>
    public virtual void Play()
    {
        if (Config.duration > 0)
            EndAfter((float)Config.duration).Watch(Config.res);
    }

    public virtual void Dispose()
    {
        _isOver = true;
        _place.Destroy();
    }

    /// <summary>Finds its order among the windows: just above its own.</summary>
    protected virtual void SetComponent()
    {
        if (!_sorts)
            return;
        for (var above = _place.Parent; above is not null; above = above.Parent)
        {
            if (above is not UiNode { Sort: { } sort })
                continue;
            SetOrder(sort.Layer, sort.Order + 1);
            return;
        }
    }

    private protected void End()
    {
        Dispose();
        Tell();
    }

    /// <summary>The turn that leads from straight up to a direction.</summary>
    private protected static Quaternion Aim(Vector3 way)
    {
        if (way == default)
            return Quaternion.Identity;
        way = Vector3.Normalize(way);
        return way.Y < -0.9999f ? new Quaternion(0, 0, 1, 0) : Quaternion.Normalize(new Quaternion(Vector3.Cross(Vector3.UnitY, way), 1 + way.Y));
    }

    private async Task Load()
    {
        var template = await LoadHelper.LoadAsset<Template>($"Effect/{getEffectFolder()}{Config.res}");
        if (_isOver)
        {
            Tell();
            return;
        }
        if (template is null)
        {
            End();
            return;
        }
        Sort(template.Create(_place));
        _isThere = true;
        Play();
    }

    private static Node MakePlace(string name, Node parent) => parent is UiNode ? new UiNode(name, parent) : new Node(name, parent);

    private void Tell()
    {
        if (_isTold)
            return;
        _isTold = true;
        onComplete?.Invoke(this);
    }

    private void Sort(Node layout)
    {
        if (_place is not UiNode { Sort: { } sort })
            return;
        foreach (var part in layout.All<UiNode>(inactive: true))
            if (part.Sort is { } own)
                _lifted.Add((part, own.Order));
        SetOrder(sort.Layer, sort.Order);
    }

    private async Task EndAfter(float seconds)
    {
        await Wait.Seconds(seconds);
        if (!_isOver)
            End();
    }
}
