/*
 * Puts a new component on a new node named after its type; unlike Lasting, each call makes
 * another.
 */
using Diorama.Scenes;

namespace Brevonet;

public static class Helper
{
    public static T CreateHelper<T>() where T : Component, new() => new Node(typeof(T).Name).Add(new T());
}
