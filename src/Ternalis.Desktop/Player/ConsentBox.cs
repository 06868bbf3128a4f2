/*
 * Lets the player switch the event diary off through a toggle whose meaning is the reverse of
 * EventFile.IsKept. Changes apply at once, so both buttons merely close the box.
 */
using Diorama.Ui;
using Ternalis.Desktop.Analytics;
using Ternalis.Desktop.Screens;

namespace Ternalis.Desktop.Player;

internal sealed class ConsentBox(EventFile events) : SystemScreen("ui/desktop/consent")
{
    protected override void OnAdded()
    {
        var isOff = Root.Named<Toggle>("TglDiary")!;
        // Set before the handler is attached, so that showing the stored state cannot run Keep.
        isOff.On = !events.IsKept;
        isOff.Changed += (_, off) => Keep(!off);
        Root.Named<Button>("BtnOk")!.Clicked += () => Close(true);
        Root.Named<Button>("BtnClose")!.Clicked += () => Close(true);
    }

    private void Keep(bool isKept)
    {
        events.IsKept = isKept;
        if (!isKept)
            DeviceToast.Show(Texts.Get("Diary.Gone"));
    }
}
