using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Keeps the level paused after the player has returned to the program, until he taps anywhere.</summary>
public sealed class GameMaskUI : HoldingUI
{
    public GameMaskUI() => UINode = EUINode.UIWindow;

    public override void OnInitialized()
    {
        sceneObject.Add(new ViewShape());
        Get<Button>("BtnContinue").AddClick(CloseSelf);
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get("Image").AddClick(PlayOn);
        Listen(LevelMessages.PlayOn, PlayOn);
    }

    private void PlayOn()
    {
        Sounds.Play(AudioParams.AUDIO_BUTTON_CLICK);
        CloseSelf();
    }
}
