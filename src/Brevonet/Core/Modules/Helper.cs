using Diorama.Scenes;

namespace Brevonet;

public static class Helper
{
    /// <summary>Creates a component on a new node with the type's name.</summary>
    public static T CreateHelper<T>() where T : Component, new() => new Node(typeof(T).Name).Add(new T());
}
