using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Opens a scene for play and puts its controller into it.</summary>
public sealed class GameConstructor<T> where T : Component, new()
{
    /// <param name="started">The scene stands, and time runs. It gets the controller.</param>
    /// <param name="failed">There is no such scene, or its controller can't begin: go home.</param>
    public GameConstructor(string sceneName, Action<T> started, Action failed)
    {
        Open(sceneName, started, failed).Watch(sceneName);
        CLog.Log($"构造了一种玩法 {sceneName}");
    }

    private static async Task Open(string sceneName, Action<T> started, Action failed)
    {
        if (await Stage.Open(sceneName) is not { } scene)
        {
            failed();
            return;
        }
        Clock.Scale = 1;
        if (!Guard.Run(() => started(new Node(sceneName, scene).Add(new T())), sceneName))
            failed();
    }
}
