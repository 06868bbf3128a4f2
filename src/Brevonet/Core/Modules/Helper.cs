using Diorama.Scenes;

namespace Brevonet;

public static class Helper
{
    /// <summary>A new component on a node of its own, named after its type.</summary>
    public static T CreateHelper<T>() where T : Component, new() => new Node(typeof(T).Name).Add(new T());
}
