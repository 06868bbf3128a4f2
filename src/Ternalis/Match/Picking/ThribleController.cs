/*
 * Tracks two toys: the one pressed by a touch and the one a mouse points at. Touch events change
 * the first through Select, which keeps Press and Release paired, and the end of a touch sends it
 * to the slot row. OnFrame updates the second, and drops a selection whose touch has vanished.
 */
using System.Numerics;
using Brevonet;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Highlights the toy under the finger, and sends it to the slot row on release.</summary>
public sealed class ThribleController : ItemPicker
{
    private const float LookInterval = 0.1f; // seconds; toys may roll below a resting mouse

    private Item? _selected;
    private Item? _pointed;
    private Vector2 _pointer;
    private float _untilLook;

    protected override uint PickedLayers => 1u << Consts.LAYER_ITEMS;

    public bool pickEnabled { get; set; } = true;

    private bool CanPick => pickEnabled && Slots.Cantouch;

    protected override void OnAdded()
    {
        base.OnAdded();
        this.Listen(LevelMessages.Restarted, () => onGameRestart([]));
        this.Listen(LevelMessages.Revived, () => onGameRestart([]));
        SceneCamera = Stage.First<GameContent>()!.SceneCamera;
    }

    protected override void onGameRestart(object[] args) => Select(null);

    protected override void onTouchBegin(float x, float y) => SelectAt(x, y);

    protected override void onTouchMove(float x, float y) => SelectAt(x, y);

    protected override void onTouchEnd(float x, float y)
    {
        if (_selected is not { } item)
            return;
        // Released before the move, while the toy still counts as Normal, so its size, physics and
        // outline are restored before the slot row takes over.
        Select(null);
        if (CanPick)
            Slots.MoveItemToSlot(item);
    }

    // Releases the toy if the touch was interrupted, for example by losing the focus.
    protected override void OnFrame(float delta)
    {
        if (_selected is not null && Input.Touches.Count == 0)
            Select(null);
        _untilLook -= delta;
        // Saves the search while the pointer rests, for up to 0.1 seconds. A touch always goes on,
        // so that the line below can clear the mouse highlight.
        if (_untilLook > 0 && Input.Pointer == _pointer && Input.Touches.Count == 0)
            return;
        (_pointer, _untilLook) = (Input.Pointer, LookInterval);
        PointAt(Input.Touches.Count == 0 && CanPick && UiRoot.At(_pointer) is null ? PickableAt(FindAt(_pointer)) : null);
    }

    private static Item? PickableAt(Node? node) => node?.Get<Item>() is { State: ItemState.Normal } item ? item : null;

    private void PointAt(Item? item)
    {
        if (item == _pointed)
            return;
        // The toy may have been recycled since the last look, which removes its Item.
        if (_pointed is { IsAlive: true })
            _pointed.PointAt(false);
        _pointed = item;
        item?.PointAt(true);
    }

    private void SelectAt(float x, float y)
    {
        // Sliding onto an empty place selects null, so lifting the finger there sends nothing.
        // While picking is blocked, the selection stays as it is.
        if (CanPick)
            Select(PickableAt(getObjByMousePoint(new Vector2(x, y))));
    }

    private void Select(Item? item)
    {
        if (item == _selected)
            return;
        // A toy that is no longer Normal belongs to the slot row or the pool, so its look isn't
        // touched.
        if (_selected is { IsAlive: true, State: ItemState.Normal } last)
            last.Release();
        _selected = item;
        if (item is null)
            return;
        Sounds.Play(AudioParams.AUDIO_SELECT_ITEM);
        item.Press();
    }
}
