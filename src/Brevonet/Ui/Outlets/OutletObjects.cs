/*
 * The constructor copies the root's outlet list into a dictionary, which the getters then search,
 * so later changes to the outlet aren't seen. A missing root leaves the dictionary and ownerName
 * empty.
 */
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Finds elements of a layout by name, for code without a window class.</summary>
public class OutletObjects
{
    private readonly Dictionary<string, Node?> _objects = [];

    public OutletObjects(Node? root)
    {
        if (root.OrNull() is null)
            return;
        ownerName = root!.Name;
        // UIOutlet.Of builds an outlet from the node's names if need be, so the warning means that
        // the root has neither.
        if (UIOutlet.Of(root) is not { } outlet)
        {
            CLog.Warning($"[{ownerName}]对象未挂载Outlet组件");
            return;
        }
        foreach (var info in outlet.OutletInfos)
            _objects.Add(info.Name, info.Object as Node);
    }

    public string ownerName { get; private set; } = "";

    public Node? GetSceneObject(string name)
    {
        if (_objects.TryGetValue(name, out var found))
            return found;
        CLog.Warning($"在[{ownerName}]未找到GameObject对象,请在UIOutlet中设置:{name}");
        return null;
    }

    public T? GetComponen<T>(string name) where T : class => GetSceneObject(name)?.Get<T>();

    public virtual void Dispose()
    {
        ownerName = "";
        _objects.Clear();
    }
}
