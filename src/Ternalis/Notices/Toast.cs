using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis;

/// <summary>Short messages that float over everything and fade, and questions that wait for an answer.</summary>
public sealed class Toast : BaseInstance<Toast>
{
    /// <param name="key">An id of the language table, or a text.</param>
    public void Show(string key) => TipControl.I.ShowTip(key, TipAnima.TipAnima_Alpha, TipAnima.TipAnima_Alpha);

    /// <summary>Tells why something can't be done, with a sound in place of the button's click.</summary>
    /// <inheritdoc cref="Show"/>
    public void Refuse(string key)
    {
        UIAudioManager.Instance.Answer(AudioParams.AUDIO_ITEM_ERROR);
        Show(key);
    }

    /// <summary>For callers in windows of packages.</summary>
    /// <param name="flag">Changes nothing.</param>
    public void FShow(string key, bool flag = false) => TipControl.I.ShowToolkitTip(key, TipAnima.TipAnima_Alpha, TipAnima.TipAnima_Alpha);

    /// <summary>Asks in a window of a package.</summary>
    public void FShowAlert(DialogInfo info) => FUIManager.Instance.Show<FAlertUI>(info);

    /// <param name="inToolkitCamera">Above the windows of packages as well.</param>
    public void ShowAlert(DialogInfo info, bool inToolkitCamera = false)
    {
        GameControl.I.OpenMask();
        var alert = Windows.Show<AlertUI>(info);
        if (inToolkitCamera)
            UI.UITool.ShowCanvasPanelInToolkitCamera(alert, 1);
    }
}
