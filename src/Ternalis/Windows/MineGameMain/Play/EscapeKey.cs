using Brevonet;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Ternalis.UI.MineGameMain;

/// <summary>Escape pauses the level, and lets it go on again.</summary>
/// <param name="canPause">Whether the player could tap the pause button.</param>
internal sealed class EscapeKey(GamePlayUI window, Func<bool> canPause) : Component
{
    protected override void OnFrame(float delta)
    {
        if (!Input.WentDown(Key.Escape))
            return;
        var windows = GameFrameEntry.GetModule<UIModule>();
        if (windows.GetUI<GameSettingUI>() is not null)
            GameSettingUI.ResumeFromPause();
        else if (windows.GetUI<GameMaskUI>() is { } mask)
            mask.CloseSelf();
        else if (GameControl.I.GameState == GameState.Gaming && canPause())
            window.onClickPause();
    }
}
