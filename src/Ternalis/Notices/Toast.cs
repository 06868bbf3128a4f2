using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis;

/// <summary>Short messages above all windows, and questions to the player.</summary>
public sealed class Toast : BaseInstance<Toast>
{
    /// <param name="key">Key of the language table, or plain text.</param>
    public void Show(string key) => TipControl.I.ShowTip(key, TipAnima.TipAnima_Alpha, TipAnima.TipAnima_Alpha);

    /// <summary>Explains why something isn't possible, with an error sound.</summary>
    public void Refuse(string key)
    {
        Sounds.Play(AudioParams.AUDIO_ITEM_ERROR);
        Show(key);
    }

    /// <summary>Same as <see cref="Show"/>, for callers in package windows.</summary>
    public void FShow(string key, bool flag = false) => TipControl.I.ShowToolkitTip(key, TipAnima.TipAnima_Alpha, TipAnima.TipAnima_Alpha);

    public void FShowAlert(DialogInfo info) => FUIManager.Instance.Show<FAlertUI>(info);

    public void ShowAlert(DialogInfo info, bool inToolkitCamera = false)
    {
        GameControl.I.OpenMask();
        var alert = Windows.Show<AlertUI>(info);
        if (inToolkitCamera)
            UI.UITool.ShowCanvasPanelInToolkitCamera(alert, 1);
    }
}
