using Diorama.Scenes;

namespace Ternalis;

/// <summary>The scenes that the game changes between.</summary>
internal static class GameScenes
{
    public static void Define()
    {
        Stage.Define(GloabalDesc.StartSceneName, static _ => { });
        Stage.Define(GloabalDesc.MatchSceneName, static _ => { });
    }
}
