/*
 * Connects elements with triggers through an integer type. Elements register under each of their
 * types, while the triggers are found by reflection in the game library and decide whether a
 * type's dot is shown. NotifyAll calls the elements of one type, and each asks back through
 * ShowsAny with all its types.
 */
using System.Reflection;
using Diorama;

namespace Brevonet;

/// <summary>Manages red dots, which mark something new. Call <see cref="NotifyAll"/> after changing data that a type of dot depends on.</summary>
public sealed class RedDotModule : GameFrameModule
{
    private readonly Dictionary<int, List<RedDotItemBase>> _items = [];
    private Dictionary<int, RedDotTriggerBase>? _triggers;

    public override int Priority => ModulePriority.RedDotModule;

    // Created on first use to keep the start short.
    private Dictionary<int, RedDotTriggerBase> Triggers => _triggers ??= FindTriggers();

    public override void Init()
    {
        Log.Info("初始化RedDotModule完成");
        ReportInitialized();
    }

    public override void Shutdown()
    {
        _items.Clear();
        // The next use searches the library again.
        _triggers = null;
        base.Shutdown();
    }

    public void NotifyAll(int type, RedDotArgsBase? args = null)
    {
        if (!_items.TryGetValue(type, out var items))
            return;
        // Loops over a copy, because a refresh may register or remove elements, and changing the
        // list during the loop would throw. IsAlive skips an element that an earlier one destroyed
        // in the same round.
        foreach (var item in items.ToArray())
            if (item.IsAlive)
                Guard.Run(() => item.Check(args));
    }

    internal void Register(RedDotItemBase item)
    {
        // An element with the types 1 and 2 enters two lists, so a notice for either reaches it.
        foreach (var type in item.redDotTypes)
        {
            if (!_items.TryGetValue(type, out var items))
                _items.Add(type, items = []);
            items.Add(item);
        }
    }

    internal void Unregister(RedDotItemBase item)
    {
        // Searches all lists instead of reading redDotTypes, so the element is removed even if its
        // types have changed since.
        foreach (var items in _items.Values)
            items.Remove(item);
    }

    /// <summary>
    /// One trigger that agrees is enough, and the rest aren't asked. A type without a trigger
    /// counts as not shown, and an empty array gives false.
    /// </summary>
    internal bool ShowsAny(int[] types, RedDotArgsBase? args) => types.Any(type => Triggers.GetValueOrDefault(type)?.ShowRedDot(args) == true);

    private static Dictionary<int, RedDotTriggerBase> FindTriggers()
    {
        var triggers = new Dictionary<int, RedDotTriggerBase>();
        // Only public types are found. Without a library the result is empty.
        foreach (var type in Utility.LibraryUtility.LoadGameLibrary()?.GetExportedTypes() ?? [])
        {
            if (type.GetCustomAttribute<RedDotTriggerAttribute>() is not { } marker)
                continue;
            Log.Info(type.FullName!);
            // A library may hold triggers for several games; only those of the current one are
            // created.
            if (marker.GameName != AppSetting.MineGameName)
                continue;
            if (triggers.ContainsKey(marker.RedDotType))
                CLog.Warning($"RedDotModule---注册红点触发器时，检测到有红点类型【{marker.RedDotType}】有重复的触发器，程序将使用最新的触发器");
            // The indexer lets a later trigger replace an earlier one, where Add would throw. The
            // class must derive from RedDotTriggerBase and have a public constructor without
            // parameters.
            triggers[marker.RedDotType] = (RedDotTriggerBase)Activator.CreateInstance(type)!;
        }
        return triggers;
    }
}
