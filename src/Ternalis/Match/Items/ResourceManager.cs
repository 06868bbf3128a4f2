/*
 * Hands out scene objects by name and takes them back for reuse. A loaded object gets a
 * ResourceBeanMono with its load name and original size, and recycling reads this record to choose
 * the stack in _free and to undo changes. Free objects rest inactive below the pool root, which
 * registers itself through SetNodeRoot when the constructor adds it. Once that root is gone, loads
 * are dropped and returned objects destroyed. The other methods only read assets ahead.
 */
using Brevonet;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>A pool of objects reused between levels. Missing ones are loaded.</summary>
public sealed class ResourceManager
{
    private static readonly string[] FirstAtlases = ["prop", "main", "mainicon"];

    private static readonly PerGame<ResourceManager> Current = new(() => new ResourceManager());
    private static readonly PerGame<Component?> Root = new(() => null);

    /// <summary>
    /// The key is the full load name, not the shorter name that the node carries.
    /// </summary>
    private readonly Dictionary<string, Stack<Node>> _free = [];

    private ResourceManager() => new Node("ResourcePool", MineGameMain.Root) { Active = false }.Add(new ResourcePoolRootMono());

    public static ResourceManager Instance => Current.Value;
    public static Component? poolRoot => Root.Value;

    public static void SetNodeRoot(Component component) => Root.Value = component;

    /// <param name="done">Receives the inactive object, or null if it can't be loaded. Called in a later frame unless the pool has one.</param>
    public void GetResourceByBundleName(LoadResourceType type, string name, Action<Node?>? done)
    {
        // With None and no free object, done isn't called at all, not even with null.
        if (_free.TryGetValue(name, out var free) && free.TryPop(out var node))
            done?.Invoke(node);
        else if (type == LoadResourceType.Prefab)
            Load(name, done);
    }

    /// <summary>
    /// The object is already in the pool when done receives it, so a later request for this name
    /// can hand out the same one.
    /// </summary>
    public void PreloadPrefab(string name, Action<Node?>? done = null) => Load(name, node =>
    {
        if (node is not null)
            Keep(node, name);
        done?.Invoke(node);
    });

    public void PreloadResource(LoadResourceType type, string name)
    {
        if (type == LoadResourceType.Prefab)
            PreloadPrefab(name);
    }

    public void PreloadResourceList(LoadResourceType type, IEnumerable<string> names)
    {
        foreach (var name in names)
            PreloadResource(type, name);
    }

    public void PreloadSprite(Action done) // also runs if some of them can't be loaded
    {
        // The first level needs none of these atlases, and home all except the first.
        var missing = Player.CurLevel == 1 ? 0 : FirstAtlases.Length - 1;
        // The first atlas is loaded but not counted. After level 1 the count starts at 2 and done
        // runs at 0. In level 1 done runs at once, and later callbacks only lower the count to -1
        // and -2. This relies on callbacks that arrive after the method has returned.
        foreach (var atlas in FirstAtlases)
            ResLoadHelper.LoadAsset($"{AppSetting.UIAtlasDir}{atlas}.spriteatlas", _ =>
            {
                if (atlas != FirstAtlases[0] && --missing == 0)
                    done();
            });
        if (missing == 0)
            done();
    }

    public void PrloadLevelItemModel() // of the next level, so that it can start immediately
    {
        // Toys without an entry in dicIndentPrefabSize are skipped.
        foreach (var toy in GameControl.ChooseLevel().Toys)
            if (ConfigMgr.Instance.dicIndentPrefabSize.ContainsKey(toy.Id))
                ReadAhead<Template>($"prefabs/{toy.Name}");
        foreach (var model in Assets.List("models/board"))
            ReadAhead<Model>(model);
        foreach (var shownByMatches in (string[])["ui/match/board", "effect/ui/merge", "prefabs/fly/thunderstar"])
            ReadAhead<Template>(shownByMatches);
    }

    public void RecycleItemResource(Node? node)
    {
        if (node.OrNull()?.Get<Item>() is { } item)
        {
            // The state changes before the component goes, so that code still holding this Item
            // sees that it has left the game.
            item.State = ItemState.Recycle;
            item.Remove();
        }
        RecycleResource(node);
    }

    public void RecycleResource(Node? node)
    {
        if (node.OrNull() is null)
            return;
        // Without a recorded name there is no stack to return to.
        if (node!.Get<ResourceBeanMono>() is not { AssetBundleName.Length: > 0 } origin)
        {
            node.Destroy();
            return;
        }

        // Animations end first, or they could change the size and angles again after the reset
        // below.
        Tweens.EndAll(node);
        Keep(node, origin.AssetBundleName);
        node.LocalScale = origin.InitScale;
        node.LocalAngles = origin.InitRotation;
    }

    private static void ReadAhead<T>(string path) where T : class => Assets.Load<T>(path, static _ => { });

    private void Keep(Node node, string name)
    {
        if (poolRoot is not { IsAlive: true } root)
        {
            node.Destroy();
            return;
        }

        node.Active = false;
        node.SetParent(root.Node);
        if (!_free.TryGetValue(name, out var free))
            _free[name] = free = [];
        free.Push(node);
    }

    /// <summary>
    /// The object goes to the caller and not into _free, which only Keep fills.
    /// </summary>
    private void Load(string name, Action<Node?>? done) => ResLoadHelper.LoadPrefab(name, info =>
    {
        // The game has been closed in the meantime.
        if (poolRoot is not { IsAlive: true } root)
            return;
        var node = info.Instantiate(active: false);
        if (node is null)
            CLog.Error($"The object '{name}' can't be loaded.");
        else
        {
            // "prefabs/fly/thunderstar" becomes "thunderstar", and a name without a slash stays
            // whole. Item.Init takes this as the kind that decides matches.
            node.Name = name[(name.LastIndexOf('/') + 1)..];
            node.Add(new ResourceBeanMono()).SetData(name, info);
            node.SetParent(root.Node);
        }
        done?.Invoke(node);
    });
}
