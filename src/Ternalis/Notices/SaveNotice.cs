/*
 * Warns the player, shortly after the game is entered, that saved data couldn't be read or that
 * files can't be saved.
 */
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Storage;
using VyrSDK;

namespace Ternalis;

internal static class SaveNotice
{
    private const float AfterStart = 1;

    public static async Task Show(CancellationToken stop)
    {
        if (AutoSave.IsAllRead && Files.CanSave)
            return;
        await Wait.Until(static () => MineGameMain.EnterGame, stop);
        await Wait.Seconds(AfterStart, TimeKind.Real, stop);
        // If both went wrong, only the unread data is mentioned.
        if (AutoSave.IsAllRead)
            SDKToolManager.Instance.ShowToast(BrevonetLang.Get(GFLangKey.SaveDataError));
        else
            Toast.Instance.Show(Texts.Get("Start.Unread"));
    }
}
