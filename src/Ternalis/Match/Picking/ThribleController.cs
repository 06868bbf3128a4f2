using System.Numerics;
using Brevonet;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Highlights the object under the finger, and sends it to the row when the finger lifts.</summary>
public sealed class ThribleController : ItemPicker
{
    private Item? _selected;

    protected override uint PickedLayers => 1u << Consts.LAYER_ITEMS;

    private static SlotItemModel Slots => Models.Get<SlotItemModel>();

    protected override void OnAdded()
    {
        base.OnAdded();
        this.Listen(LevelMessages.Restarted, Drop);
        this.Listen(LevelMessages.Revived, Drop);
        SceneCamera = Stage.First<GameContent>()!.SceneCamera;
    }

    protected override void onTouchBegin(float x, float y) => SelectAt(x, y);

    protected override void onTouchMove(float x, float y) => SelectAt(x, y);

    protected override void onTouchEnd(float x, float y)
    {
        if (_selected is not { } item)
            return;
        Select(null);
        if (Slots.Cantouch)
            Slots.MoveItemToSlot(item);
    }

    /// <summary>A touch that was cut off, as by a lost focus, leaves nothing hanging in the air.</summary>
    protected override void OnFrame(float delta)
    {
        if (_selected is not null && Input.Touches.Count == 0)
            Select(null);
    }

    private void Drop() => Select(null);

    private void SelectAt(float x, float y)
    {
        if (Slots.Cantouch)
            Select(getObjByMousePoint(new Vector2(x, y))?.Get<Item>() is { State: ItemState.Normal } item ? item : null);
    }

    private void Select(Item? item)
    {
        if (item == _selected)
            return;
        if (_selected is { IsAlive: true, State: ItemState.Normal } last)
            last.Release();
        _selected = item;
        if (item is null)
            return;
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_SELECT_ITEM);
        item.Press();
    }
}
