using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Shows the effects of the table "EffectConfig" by their numbers.</summary>
public sealed class EffectModule : GameFrameModule
{
    private const int None = -1;

    private readonly LazyTable<int, EffectData> _table = new("EffectConfig", "Effect", row => row.id);
    private readonly Dictionary<int, BaseEffect> _effects = [];
    private int _lastUid;

    public override int Priority => ModulePriority.EffectModule;

    public override void Init() => ReportInitialized();

    public override void Shutdown()
    {
        CloseAll();
        _table.Forget();
        base.Shutdown();
    }

    /// <inheritdoc cref="Show(int, Vector3, Vector3, Node?, UiSort?)"/>
    public int Show(int id, Node? parent) => Show(id, default, default, parent);

    /// <inheritdoc cref="Show(int, Vector3, Vector3, Node?, UiSort?)"/>
    public int Show(int id, Vector3 position, Node? parent, UiSort? sort = null) => Show(id, position, default, parent, sort);

    /// <param name="position">In the parent's measures.</param>
    /// <param name="parent">Null: the scene, for effects of the interface its top.</param>
    /// <param name="sort">Null: just above the window that the effect belongs to.</param>
    /// <returns>For <see cref="Close"/>; -1 when there is no such effect.</returns>
    public int Show(int id, Vector3 position, Vector3 rotation, Node? parent, UiSort? sort = null)
    {
        if (GetEffectDataById(id) is not { } data)
            return None;
        parent ??= data.type == EffectKind.Scene ? Stage.Scene : UiRoot.Of(UiLayer.Top);
        var effect = new BaseEffect(++_lastUid, data, parent, position, rotation, sort);
        _effects[effect.UID] = effect;
        effect.Ended += ended => _effects.Remove(ended.UID);
        return effect.UID;
    }

    public BaseEffect? Get(int uid) => _effects.GetValueOrDefault(uid);

    public void Close(int uid) => Get(uid)?.Stop();

    public void CloseAll()
    {
        foreach (var effect in _effects.Values.ToArray())
            effect.Stop();
    }

    public EffectData? GetEffectDataById(int id)
    {
        var data = _table.Find(id);
        if (data is null)
            CLog.Error($"未找到ID[{id}]为的特效");
        return data;
    }

    /// <summary>Without it the table is read when it is first needed.</summary>
    public void SetEffectData(Dictionary<int, EffectData> effects) => _table.Set(effects);
}
