using System.Numerics;
using Diorama.Drawing;

namespace Ternalis;

/// <summary>Reacts to touches on toys that can't be picked during the tutorial, so that they don't seem broken.</summary>
internal sealed class WrongPicks(Camera camera, Action<Item> answer) : ItemPicker
{
    protected override uint PickedLayers => 1u << Consts.LAYER_Backing;

    protected override void OnAdded()
    {
        base.OnAdded();
        SceneCamera = camera;
    }

    protected override void onTouchBegin(float x, float y)
    {
        if (getObjByMousePoint(new Vector2(x, y))?.Get<Item>() is { State: ItemState.Normal } item)
            answer(item);
    }
}
