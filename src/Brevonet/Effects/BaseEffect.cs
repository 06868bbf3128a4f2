using System.Numerics;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>An effect that is being shown. In the interface it lies just above the window that it belongs to.</summary>
public sealed class BaseEffect
{
    private readonly Node _place;
    private bool _isOver;

    internal BaseEffect(int uid, EffectData config, Node parent, Vector3 position, Vector3 rotation, UiSort? sort)
    {
        UID = uid;
        Config = config;
        _place = parent is UiNode ? new UiNode(config.res, parent) { Sort = sort ?? AboveWindowOf(parent) } : new Node(config.res, parent);
        _place.LocalPosition = position;
        _place.LocalAngles = rotation;
        Run().Watch(config.res);
    }

    /// <summary>It has ended by itself or was closed.</summary>
    internal event Action<BaseEffect>? Ended;

    public int UID { get; }

    public EffectData Config { get; }

    public Vector3 Position { get => _place.Position; set => _place.Position = value; }

    public void SetActive(bool active) => _place.Active = active;

    public void Stop()
    {
        if (_isOver)
            return;
        _isOver = true;
        _place.Destroy();
        Ended?.Invoke(this);
    }

    private static UiSort? AboveWindowOf(Node parent)
    {
        for (var above = parent; above.Parent is not null; above = above.Parent)
            if (above is UiNode { Sort: { } sort })
                return sort with { Order = sort.Order + 1 };
        return null;
    }

    private async Task Run()
    {
        if (await LoadHelper.LoadAsset<Template>($"Effect/{Config.type}/{Config.res}") is not { } template)
        {
            Stop();
            return;
        }
        if (!_place.IsAlive)
            return;
        template.Create(_place);
        if (Config.duration <= 0)
            return;
        await Wait.Seconds((float)Config.duration);
        Stop();
    }
}
