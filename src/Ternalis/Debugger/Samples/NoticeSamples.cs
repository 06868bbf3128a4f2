/*
 * Lists a dialog and a toast for the home screen. The dialog's two callbacks are empty, so neither
 * answer does anything through them.
 */
using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

internal sealed class NoticeSamples : SubjectSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("AlertUI", static () => AlertUI.Open(new DialogInfo { titleInfo = "Guild.Leave", contentInfo = "Guild.LeaveText", onSure = static () => { }, onCancel = static () => { } })),
        new("ToastTipUI", static () => ToastTipUI.Open("Lack of gold")),
    ];
}
