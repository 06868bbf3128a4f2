/*
 * Asks the player a question, with a button for each answer that the DialogInfo has an action for.
 * Open passes the question as the window's first argument, OnInitialized reads it back from there,
 * and an answer closes the window before its action runs.
 */
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class AlertUI : BaseUI
{
    public AlertUI() => (OpenAnim, CloseAnim) = (EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public static AlertUI Open(DialogInfo question) => Show<AlertUI>([question]);

    public override void OnInitialized()
    {
        var info = GetArg<DialogInfo>(0)!;
        UILangText.Of(Get("TipTitle")).Show(info.titleInfo);
        UILangText.Of(Get("TipContent")).Show(info.contentInfo);
        Offer("ConfirmBtn", info.onSure);
        Offer("CancelBtn", info.onCancel);
        Get<Button>("collectPanelCloseBtn").AddClick(CloseSelf);
    }

    /// <summary>
    /// Lifts the mask that Toast.ShowAlert puts up, which is why all three buttons close the window
    /// through here.
    /// </summary>
    public override void CloseSelf()
    {
        NLogger.Log("CloseView");
        Sounds.Play(AudioParams.AUDIO_BUTTON_CLICK);
        GameControl.I.CloseMask();
        base.CloseSelf();
    }

    // Hides the button if its answer does nothing.
    private void Offer(string name, Action? answer)
    {
        var button = Get<Button>(name);
        button.Active = answer is not null;
        button.AddClick(() =>
        {
            // Close first: the answer may open another question.
            CloseSelf();
            answer?.Invoke();
        });
    }
}
