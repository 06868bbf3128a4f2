/*
 * Describes the stage's current scene and its place among the known scene names. The scene is read
 * once per draw, so its rows all concern the same one.
 */
using Diorama.Scenes;

namespace CommonGameModule.Debugger;

public sealed class SceneInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        var known = Stage.SceneNames;
        var scene = Stage.Scene;
        BeginSection("Scene Information");
        DrawInfoRow("Scene Count", 1);
        DrawInfoRow("Scene Count In Build Settings", known.Count);
        DrawInfoRow("Active Scene Name", scene.Name);
        // Scenes are built in code, so they have no path.
        DrawInfoRow("Active Scene Path", "");
        // The index counts from 0 and is -1 when the scene's name isn't among the known ones.
        DrawInfoRow("Active Scene Build Index", known.ToList().IndexOf(scene.Name));
        DrawInfoRow("Active Scene Is Dirty", false);
        DrawInfoRow("Active Scene Is Loaded", true);
        DrawInfoRow("Active Scene Is Valid", scene.IsAlive);
        DrawInfoRow("Active Scene Root Count", scene.Children.Count);
        EndSection();
    }
}
