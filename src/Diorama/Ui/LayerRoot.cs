using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A UI layer. It has the view's normal size, in the middle of the UI world.</summary>
internal sealed class LayerRoot : UiNode
{
    public const float UnitsPerWorld = 96; // UI units per unit of the UI world

    public LayerRoot(UiLayer layer) : base(layer.ToString())
    {
        Level = layer;
        Realm = layer == UiLayer.System ? Realm.System : Realm.Ui;
        LocalScale = new Vector3(1 / UnitsPerWorld);
        Fill();
    }

    public UiLayer Level { get; }

    public void Fill() => Size = Session.Current.Window.Frame.LayerSize;

    private protected override Node? DefaultParent => null;
}
