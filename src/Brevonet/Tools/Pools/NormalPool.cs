using Diorama.Scenes;

namespace Brevonet;

/// <summary>Nodes by the name of their template, which is loaded when no idle one is left.</summary>
public sealed class NormalPool
{
    private ObjectPool<NormalObject>? _pool;
    private string _name = "";
    private Node? _root;

    /// <param name="expireTime">Seconds after which an idle node is thrown away.</param>
    /// <param name="root">Where idle nodes wait; destroyed with the pool.</param>
    public void CreateObjectPool(string name, int capacity, float expireTime, Node? root)
    {
        _name = name;
        _root = root;
        _pool = GameFrameEntry.GetModule<ObjectPoolManager>().CreateSingleSpawnObjectPool<NormalObject>(name, expireTime, capacity, expireTime);
    }

    /// <summary>Null when there is no such template.</summary>
    public async Task<Node?> Spawn(string templateName)
    {
        if (_pool?.Spawn(templateName) is { } idle)
            return (Node)idle.Target;
        if (await GameFrameEntry.GetModule<AssetbundleModule>().LoadPrefab(templateName) is not { } node)
            return null;

        _pool?.Register(new NormalObject(templateName, node, _root), spawned: true);
        return node;
    }

    public void UnSpawn(Node node) => _pool?.Unspawn((object)node);

    public void DestroyObjectPool()
    {
        GameFrameEntry.GetModule<ObjectPoolManager>().DestroyObjectPool<NormalObject>(_name);
        _root.OrNull()?.Destroy();
        _pool = null;
    }
}
