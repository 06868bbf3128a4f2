using System.Numerics;
using Diorama.Drawing;

namespace Ternalis;

// Toys that can't be picked during the tutorial react to touches, so that they don't seem broken.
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
