using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Lets a button click only while a video is available. Otherwise it runs another action, if there is one.</summary>
public sealed class VyrVideoBtn : Component
{
    private BtnState _state = BtnState.Active;

    public Action? TSonClick { get; set; } // for taps while no video is available

    public void SetButtonState(BtnState state) => _state = state;

    protected override void OnAdded()
    {
        if (Node is not UiNode button)
            return;
        button.ClickGate = Tap;
        button.KeyPressed += static () => CLog.Log("VyrVideoBtn+OnSubmit");
    }

    protected override void OnRemoved() => TSonClick = null;

    private void Tap(Action click)
    {
        if (_state == BtnState.Active)
            click();
        else if (_state == BtnState.ActiveNotClick)
            Guard.Raise(TSonClick);
    }
}
