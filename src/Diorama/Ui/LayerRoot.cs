using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A layer of the user interface: as large as the view usually is, in the middle of the UI world.</summary>
internal sealed class LayerRoot : UiNode
{
    /// <summary>UI units in one unit of the UI world.</summary>
    public const float UnitsPerWorld = 96;

    public LayerRoot(UiLayer layer) : base(layer.ToString())
    {
        Level = layer;
        Realm = layer == UiLayer.System ? Realm.System : Realm.Ui;
        LocalScale = new Vector3(1 / UnitsPerWorld);
        Fill();
    }

    public UiLayer Level { get; }

    /// <summary>Takes the size of the view, but never more than its usual width.</summary>
    public void Fill() => Size = Session.Current.Window.Frame.LayerSize;

    private protected override Node? DefaultParent => null;
}
