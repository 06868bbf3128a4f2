#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Scenes;

public static class Stage
{
    public static Node Scene { get; } = default!;
    public static string SceneName { get; } = default!;
    public static Node Lasting { get; } = default!;
    public static void Define(string name, Action<Node> build) { }
    public static Task<Node?> Open(string name) => throw new NotImplementedException();
    public static Node? Find(string name, bool inactive = false) => throw new NotImplementedException();
    public static Node? Tagged(string tag) => throw new NotImplementedException();
    public static T? First<T>() where T : class => throw new NotImplementedException();
}
