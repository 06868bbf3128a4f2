/*
 * Short forms for creating and removing nodes and components. The destroy methods accept null and
 * then do nothing; the instantiate methods need a template.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

public static class GlobalEngineAPI
{
    public static void Destroy(Node? node) => node.OrNull()?.Destroy();

    public static void Destroy(Node? node, float seconds) => node.OrNull()?.DestroyAfter(seconds);

    public static void Destroy(Component? component) => component.OrNull()?.Remove();

    public static void Destroy(Component? component, float seconds)
    {
        // The delayed call goes through Destroy again, so the component is checked a second time:
        // it may be gone by then.
        if (component.OrNull() is not null)
            TimeHelper.Delay(seconds, () => Destroy(component));
    }

    public static Node Instantiate(Template template, bool active = true)
    {
        var copy = template.Create(active: active);
        // Only a nameless copy takes its name from the template's file: "layouts/shop.xml" gives
        // "shop".
        if (copy.Name.Length == 0)
            copy.Name = Path.GetFileNameWithoutExtension(template.Path);
        return copy;
    }

    public static Node Instantiate(Node template) => template.Copy();

    /// <returns>Null if the component was added by code, because such components are not copied.</returns>
    public static T? Instantiate<T>(T template) where T : Component => template.Node.Copy().Get<T>();

    public static Node Instantiate(Node template, Vector3 position, Quaternion rotation)
    {
        var copy = template.Copy();
        // Set after copying, so they replace the values taken over from the template.
        copy.Position = position;
        copy.Rotation = rotation;
        return copy;
    }
}
