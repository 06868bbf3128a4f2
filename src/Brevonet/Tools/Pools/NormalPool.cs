/*
 * Lends out nodes by template name and takes them back for reuse. Both Spawn methods try an idle
 * node first, then load or instantiate a new one and register it as in use, and UnSpawn makes it
 * idle again. CreateObjectPool has to come first: without a pool, Spawn still loads nodes, but
 * they aren't pooled and UnSpawn ignores them.
 */
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Pools nodes by the name of their template, which is loaded when there is no idle node.</summary>
public sealed class NormalPool
{
    private readonly Dictionary<string, ResourcesInfo> _templates = [];
    private IObjectPool<NormalObject>? _pool;
    private string _name = "";
    private Node? _root;
    private bool _keepsTemplates; // until the pool is destroyed

    /// <param name="expireTime">Seconds after which an idle node is destroyed.</param>
    public void CreateObjectPool(string name, int capacity, float expireTime, Node? root, bool keepsTemplates = false)
    {
        _name = name;
        _root = root;
        _keepsTemplates = keepsTemplates;
        // The expire time is also the interval between checks, so an idle node can live for almost
        // twice that time.
        _pool = GameFrameEntry.GetModule<ObjectPoolManager>().CreateSingleSpawnObjectPool<NormalObject>(name, expireTime, capacity, expireTime);
    }

    /// <summary>
    /// Calls that overlap while loading each get a node of their own. The result is null if loading
    /// gives no node.
    /// </summary>
    public async Task<Node?> Spawn(string templateName) =>
        SpawnIdle(templateName) ?? Register(templateName, await GameFrameEntry.GetModule<AssetbundleModule>().LoadPrefab(templateName));

    public void Spawn(string templateName, Action<Node>? done)
    {
        if (SpawnIdle(templateName) is { } idle)
            done?.Invoke(idle);
        else if (!_keepsTemplates)
            GameFrameEntry.GetModule<AssetbundleModule>().SynLoadPrefab(templateName, Answer);
        else if (_templates.TryGetValue(templateName, out var known))
            Answer(known.Instantiate());
        else
            GameFrameEntry.GetModule<ResourcesModule>().LoadPrefab(templateName, template =>
            {
                // Two loads of the same template can finish one after the other, so TryAdd keeps
                // the first and doesn't throw on the second.
                if (template.isReady)
                    _templates.TryAdd(templateName, template);
                Answer(template.Instantiate());
            });

        // Registers the node before the caller sees it, so that the callback may already return it
        // with UnSpawn. Without a node, done isn't called.
        void Answer(Node? node)
        {
            if (Register(templateName, node) is not null)
                done?.Invoke(node!);
        }
    }

    public void UnSpawn(Node node) => _pool?.Unspawn((object)node);

    public void DestroyObjectPool()
    {
        // Idle nodes hang below the root, so their pool goes before the root, and the templates
        // are unloaded last.
        GameFrameEntry.HaveModule<ObjectPoolManager>()?.DestroyObjectPool<NormalObject>(_name);
        _root.OrNull()?.Destroy();
        foreach (var template in _templates.Values)
            GameFrameEntry.GetModule<ResourcesModule>().UnloadUnusedBundle(template);
        _templates.Clear();
        _pool = null;
    }

    private Node? SpawnIdle(string templateName) => (Node?)_pool?.Spawn(templateName)?.Target;

    private Node? Register(string templateName, Node? node)
    {
        // Registered as in use because the node goes straight to a caller; as an idle one, the
        // next Spawn could hand it out again.
        if (node is not null)
            _pool?.Register(new NormalObject(templateName, node, _root), spawned: true);
        return node;
    }
}
