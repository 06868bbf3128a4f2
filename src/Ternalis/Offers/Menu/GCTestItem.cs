using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>A row that can be tapped, and nothing else.</summary>
public sealed class GCTestItem : BaseItem
{
    public Action<GCTestItem>? onClick { get; set; }

    public override void OnInitialized() => sceneObject.AddClick(() => onClick?.Invoke(this));

    public override void Dispose()
    {
        onClick = null;
        base.Dispose();
    }
}
