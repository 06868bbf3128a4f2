using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>A short message that stays in place and can be tapped.</summary>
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
