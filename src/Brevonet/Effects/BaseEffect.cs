using System.Numerics;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>A running effect. It ends after its duration, when it is stopped, or when its parent node is removed.</summary>
public class BaseEffect
{
    private static readonly PerSession<int> LastUid = new(() => 0);

    private readonly Node _place;
    private readonly bool _sorts; // places the effect above its window until another order is set

    // Parts of the layout with their own sorting order, relative to the effect's.
    private readonly List<(UiNode Part, int Order)> _lifted = [];

    private bool _isThere;
    private bool _isOver;
    private bool _isTold;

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
        // The layout is loaded on a later frame, after the constructors of subclasses.
        Start();
    }

    public BaseEffect(Node parent) => (Config, _place) = (new EffectData(), MakePlace("", parent)); // for a subclass to fill

    public int UID { get; } // 0 for an effect that isn't in the table

    public EffectData Config { get; }

    public Node? sceneObject => _isThere ? _place : null;

    public Action<BaseEffect>? onComplete { get; set; } // not if the effect is stopped while it plays

    public string getEffectFolder() => Enum.IsDefined(Config.type) ? $"{Config.type}/" : "";

    public bool IsLoaded() => _isThere;

    public bool IsLoadedOrDisposed() => _isThere || _isOver;

    public void SetActive(bool active) => _place.Active = active;

    public void SetPosition(Vector3 position) => _place.LocalPosition = position;

    public void SetWorldPosition(Vector3 position) => _place.Position = position;

    public void SetOrder(UiLayer layer, int order)
    {
        if (_place is not UiNode element)
            return;
        element.Sort = new UiSort(layer, order);
        foreach (var (part, own) in _lifted)
            part.Sort = new UiSort(layer, order + own);
    }

    public void SetOrder(string layerName, int order) => SetOrder(Enum.TryParse(layerName, out UiLayer layer) ? layer : UiLayer.UIMain, order);

    public void Stop() => Dispose();

    public virtual void Start() => Load().Watch(Config.res);

    public virtual Task Await() => IsLoadedOrDisposed() ? Task.CompletedTask : Wait.Until(IsLoadedOrDisposed, time: TimeKind.Always);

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

    /// <summary>Sets the sorting order just above the effect's window.</summary>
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
        if (_isTold)
            return;
        _isTold = true;
        onComplete?.Invoke(this);
    }

    // The rotation from straight up to a direction.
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
        if (template is not null && !_isOver)
        {
            Sort(template.Create(_place));
            _isThere = true;
            await Await(); // subclasses may wait for more than the layout
        }
        if (_isThere && !_isOver)
            Play();
        else
            End();
    }

    private static Node MakePlace(string name, Node parent) => parent is UiNode ? new UiNode(name, parent) : new Node(name, parent);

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
