using Diorama.Scenes;

namespace Brevonet;

/// <summary>The named elements of a layout as a list. If the layout doesn't define one, all its names are used.</summary>
public sealed class UIOutlet : Component, IUIoutlet
{
    private IReadOnlyList<OutletInfo>? _infos;

    public Node MsceneObject => Node;

    public IReadOnlyList<OutletInfo> OutletInfos
    {
        get => _infos ??= [.. Node.Names.Select(name => new OutletInfo { Name = name.Key, ComponentType = name.Value.GetType().Name, Object = name.Value })];
        set => _infos = value;
    }

    public static IUIoutlet? Of(Node node) => node.Get<IUIoutlet>() ?? (node.Names.Count > 0 ? node.Add(new UIOutlet()) : null);
}
