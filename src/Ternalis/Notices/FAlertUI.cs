/*
 * Shows a question in one of two looks, chosen by isLoss, and runs the action that belongs to the
 * button tapped. The clicks are bound in BindFrame but look up _info only when tapped, so OnShow
 * can bring a new question without binding them again.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Like <see cref="AlertUI"/>, but shown above package windows. Takes a <see cref="DialogInfo"/>.</summary>
public sealed class FAlertUI : FBaseUI
{
    private Label _content = null!;
    private Button _confirm = null!;
    private Button _cancel = null!;
    /// <summary>
    /// A second pair of buttons with the same two answers: "leave" acts like "confirm", "stay" like
    /// "cancel".
    /// </summary>
    private Button _leave = null!;
    private Button _stay = null!;
    private DialogInfo _info = new();

    public FAlertUI() => (pkgName, resName) = ("UIPublic_Window", "AlertUI");

    public override EUINode UINode => EUINode.UIPopup;

    protected override void BindFrame()
    {
        (_content, _confirm, _cancel) = (Get<Label>("content"), Get<Button>("btn_confirm"), Get<Button>("btn_cancel"));
        (_leave, _stay) = (Get<Button>("btn_leave"), Get<Button>("btn_stay"));
        base.BindFrame();
        _confirm.AddClick(() => Answer(_info.onSure));
        _cancel.AddClick(() => Answer(_info.onCancel));
        _leave.AddClick(() => Answer(_info.onSure));
        _stay.AddClick(() => Answer(_info.onCancel));
        // This bypasses Answer, so autoClose has no influence here.
        windowCloseBtn?.AddClick(() => _info.onClose?.Invoke());
    }

    protected override void OnShow(object?[] args)
    {
        _info = GetArg<DialogInfo>(0) ?? new DialogInfo();
        if (_info.titleInfo.Length > 0)
            SetTitle(Texts.Get(_info.titleInfo));
        if (_info.contentInfo.Length > 0)
            UILangText.Of(_content).Show(_info.contentInfo);
        sceneObject.State("Kind")!.Page = _info.isLoss ? "loss" : "question";
        if (_info.guild.Length > 0)
            Get<Picture>("Crest").ShowCrest(_info.guild);
        // An answer without an action has no button. The "leave" and "stay" buttons aren't touched
        // here.
        _confirm.Active = _info.onSure is not null;
        _cancel.Active = _info.onCancel is not null;
    }

    private void Answer(Action? answer)
    {
        // OnShow replaces _info if the answer asks something new. The comparison below is by
        // reference, so even a question with equal texts counts as another.
        var question = _info;
        answer?.Invoke();
        // The answer may have opened another question in the same window.
        if (question.autoClose && question == _info)
            CloseUI();
    }
}
