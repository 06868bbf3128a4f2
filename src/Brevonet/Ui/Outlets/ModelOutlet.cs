using Diorama.Scenes;

namespace Brevonet;

/// <summary>Gives names to nodes of a model, such as the hand that holds an item.</summary>
public sealed class ModelOutlet : Component
{
    private Dictionary<string, Node>? _nodes;

    public List<ModelOutletInfo> OutletInfos { get; init; } = [];

    public IReadOnlyDictionary<string, Node> dicOutletInfo => _nodes ??= OutletInfos.ToDictionary(info => info.NodeName, info => info.transform);

    public Node? GetNode(string name) => dicOutletInfo.GetValueOrDefault(name);

    public T? GetComponent<T>(string name) where T : class => GetNode(name)?.Get<T>();
}
