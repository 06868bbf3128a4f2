using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Loads a scene, adds its controller and starts the level.</summary>
public sealed class GameConstructor<T> where T : Component, new()
{
    public GameConstructor(string sceneName)
    {
        ResLoadHelper.LoadScene(sceneName, _ => Begin(sceneName));
        NLogger.Log($"构造了一种玩法 {sceneName}");
    }

    public T? gameCtr { get; private set; } // null until the scene has been loaded

    private void Begin(string sceneName)
    {
        // The player may have gone home in the meantime.
        if (GameControl.I.SceneState != SceneState.Game || GameControl.I.GetGameState() != nameof(GameLoadAndStar))
            return;
        if (Stage.SceneName != sceneName)
        {
            CLog.Error($"The scene '{sceneName}' is missing.");
            GameControl.I.GoBackHomeUI(false);
            return;
        }

        Clock.Scale = 1;
        GameControl.I.GameState = GameState.Gaming;
        NLogger.Log($"设置了GameState{GameControl.I.GameState}");
        gameCtr = new Node(sceneName).Add(new T());
        GameControl.I.matchProcedure.FiveEvent(GameFSMEvent.GoGamePlay);
    }
}
