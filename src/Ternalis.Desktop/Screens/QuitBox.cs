using Brevonet;
using Diorama;
using Diorama.Ui;

namespace Ternalis.Desktop.Screens;

internal sealed class QuitBox() : SystemScreen("ui/desktop/quitbox")
{
    // The notice that saving failed would cover the buttons, and the box says the same.
    protected override bool LiesOverCover => true;

    public static async Task Open()
    {
        if (await Ask(new QuitBox()))
            App.Quit();
    }

    protected override void OnAdded()
    {
        if (!AutoSave.TrySaveAll())
            Root.Named<Label>("TxtSaved")!.Text = BrevonetLang.Get(GFLangKey.SaveDataError);
        Root.Named<Button>("BtnLeave")!.Clicked += () => Close(true);
        Root.Named<Button>("BtnStay")!.Clicked += () => Close(false);
    }
}
