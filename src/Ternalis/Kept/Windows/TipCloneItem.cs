/*
 * Passes a tap on its node to one replaceable handler, which Dispose clears before the base
 * cleanup.
 */
using Brevonet;

namespace Ternalis.UI.MainMenu;

public sealed class TipCloneItem : BaseItem
{
    public Action<TipCloneItem>? onClick { get; set; }

    public override void OnInitialized() => sceneObject.AddClick(() => onClick?.Invoke(this));

    public override void Dispose()
    {
        onClick = null;
        base.Dispose();
    }
}
