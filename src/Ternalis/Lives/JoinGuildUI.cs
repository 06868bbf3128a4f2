/*
 * Sends a player without a guild to the guild hall, closing itself first. GetHPUI opens it from
 * the lives counter when lives are full.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class JoinGuildUI : BaseUI
{
    public JoinGuildUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public override void OnInitialized()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("JoinBtn").AddClick(() =>
        {
            CloseSelf();
            FGuildHallUI.GoTo();
        });
    }
}
