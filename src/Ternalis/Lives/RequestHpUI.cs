/*
 * Takes a guild member to the guild chat and asks for lives there. GetHPUI opens it when lives are
 * full and no gifts wait. The chat is opened before the request is made.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class RequestHpUI : BaseUI
{
    public RequestHpUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public override void OnInitialized()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("RequestBtn").AddClick(() =>
        {
            CloseSelf();
            FGuildHallUI.GoTo("GuildChatView");
            GuildChatView.AskForLives();
        });
    }
}
