using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Shows the effects of the table "EffectConfig" by id.</summary>
public sealed class EffectModule : GameFrameModule
{
    public const int TopLayer = -1; // sorting layer: above all windows
    public const int AboveWindow = -1; // sorting order: just above the window that contains the effect, on any layer
    public const int InTree = -9999; // sorting order: by position in the node tree and in the effect's own layout

    private const int None = -1;
    private const int LineOrder = 100;

    private readonly LazyTable<int, EffectData> _table = new("EffectConfig", "Effect:设置特效数据", "EffectConfig", row => row.id, tag: LogTAG.Effect);
    private readonly Dictionary<int, BaseEffect> _effects = [];
    private Node? _worldRoot;
    private UiNode? _uiRoot;
    private UiNode? _lineRoot;

    public override int Priority => ModulePriority.EffectModule;

    // Kept when the scene changes, together with the effects in it.
    private Node WorldRoot => _worldRoot.OrNull() ?? (_worldRoot = new Node("__WorldEffectRoot", Stage.Lasting));

    private UiNode UIRoot => _uiRoot.OrNull() ?? (_uiRoot = Root("_UIEffectRoot", order: 0));

    private UiNode LineRoot => _lineRoot.OrNull() ?? (_lineRoot = Root("_LineEffectRoot", LineOrder));

    public override void Init() => ReportInitialized();

    public override void Shutdown()
    {
        CloseAll();
        _table.Forget();
        foreach (var root in new[] { _worldRoot, _uiRoot, _lineRoot })
            root?.Destroy();
        base.Shutdown();
    }

    public int Show(int id, Node? parent) => Show(id, default, default, parent);

    public int Show(int id, Vector3 position, Node? parent, int sortingLayerId = TopLayer, int sortingOrder = AboveWindow) =>
        Show(id, position, default, parent, sortingLayerId, sortingOrder);

    public int Show(int id, Vector3 position, Vector3 rotation, Node? parent, int sortingLayerId = TopLayer, int sortingOrder = AboveWindow) =>
        ShowEffect(id, position, rotation, default, 0, parent, sortingLayerId, sortingOrder);

    public int Show(int id, Vector3 position, Vector3 rotation, Vector3 target, float flyTime, Node? parent, int sortingLayerId = TopLayer, int sortingOrder = AboveWindow) =>
        ShowEffect(id, position, rotation, target, flyTime, parent, sortingLayerId, sortingOrder);

    /// <param name="target">Where the effect flies to, or where a line ends; in world coordinates, unlike <paramref name="position"/>.</param>
    /// <returns>The id for <see cref="Close"/>; -1 if there is no such effect.</returns>
    public int ShowEffect(int id, Vector3 position, Vector3 rotation, Vector3 target, float flyTime, Node? parent, int sortingLayerId, int sortingOrder)
    {
        if (CreateEffect<BaseEffect>(id, position, rotation, target, flyTime, parent, sortingLayerId, sortingOrder) is not { } effect)
            return None;
        _effects[effect.UID] = effect;
        effect.onComplete = ended => _effects.Remove(ended.UID);
        return effect.UID;
    }

    /// <summary>For callers that end the effect themselves.</summary>
    public T? CreateEffect<T>(int id, Node? parent, int sortingLayerId = TopLayer) where T : BaseEffect =>
        CreateEffect<T>(id, default, default, default, 0, parent, sortingLayerId, AboveWindow);

    public T? CreateEffect<T>(int id, Vector3 position, Vector3 rotation, Vector3 target, float flyTime, Node? parent, int sortingLayerId, int sortingOrder)
        where T : BaseEffect
    {
        if (GetEffectDataById(id) is not { } data || (data.type == EffectKind.Line && parent is null))
            return null;
        var sorts = sortingOrder != InTree;
        var effect = data.type switch
        {
            EffectKind.UI => new UIEffect(data, position, rotation, parent ?? UIRoot, sorts),
            EffectKind.Fly => new FlyEffect(data, position, rotation, target, flyTime, parent ?? UIRoot, sorts),
            EffectKind.Line => new LineEffect(data, position, rotation, parent!.Position, target, LineRoot, sorts),
            _ => new BaseEffect(data, position, rotation, parent ?? WorldRoot, sorts),
        };
        if (sortingOrder is not (InTree or AboveWindow))
            effect.SetOrder(sortingLayerId == TopLayer ? UiLayer.Top : (UiLayer)sortingLayerId, sortingOrder);
        return (T)effect;
    }

    public BaseEffect? Get(int uid) => _effects.GetValueOrDefault(uid);

    public double GetEffectDuration(int uid) => Get(uid)?.Config.duration ?? 0; // seconds; 0: until it is closed

    public void Close(int uid)
    {
        if (_effects.Remove(uid, out var effect))
            effect.Stop();
    }

    public void CloseAll()
    {
        foreach (var uid in _effects.Keys.ToArray())
            Close(uid);
    }

    public EffectData? GetEffectDataById(int id)
    {
        var data = _table.Find(id);
        if (data is null)
            CLog.Error($"未找到ID[{id}]为的特效");
        return data;
    }

    public void SetEffectData(Dictionary<int, EffectData> effects) => _table.Set(effects);

    public void ReadEffectData() => _ = _table.All;

    /// <summary>Converts a point of the interface to the coordinates in which lines are drawn.</summary>
    public Vector2 WorldToRectLocalPoint(Vector3 point)
    {
        var screen = GameFrameEntry.GetModule<UIModule>().UICamera.ToScreen(point);
        return LineRoot.FromScreen(new Vector2(screen.X, screen.Y));
    }

    // On the canvas, so that texts follow a change of language, but drawn above all windows.
    private static UiNode Root(string name, int order)
    {
        var root = new UiNode(name, GameFrameEntry.GetModule<UIModule>().canvas) { Sort = new UiSort(UiLayer.Top, order) };
        root.Stretch();
        return root;
    }
}
