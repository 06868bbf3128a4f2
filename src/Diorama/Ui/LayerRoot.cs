using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A UI layer. It has the view's normal size, in the middle of the UI world.</summary>
internal sealed class LayerRoot : UiNode
{
    /// <summary>UI units per unit of the UI world.</summary>
    public const float UnitsPerWorld = 96;

    public LayerRoot(UiLayer layer) : base(layer.ToString())
    {
        Level = layer;
        Realm = layer == UiLayer.System ? Realm.System : Realm.Ui;
        LocalScale = new Vector3(1 / UnitsPerWorld);
        Fill();
    }

    public UiLayer Level { get; }

    /// <summary>Follows the view's size, but never exceeds the normal width.</summary>
    public void Fill() => Size = Session.Current.Window.Frame.LayerSize;

    private protected override Node? DefaultParent => null;
}
