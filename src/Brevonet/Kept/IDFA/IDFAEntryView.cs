using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace VyrSDK.IDFA;

/// <summary>Rewards the tracking permission in a part of a window. The part needs the buttons "btnOpenIDFA" and "btnReceiveAward", and "objReceiveTips" to show afterwards.</summary>
public sealed class IDFAEntryView : Component
{
    public const string Layout = "ui/brevonet/idfaentry"; // a layout with these elements

    private IDFAEnterState _startState;
    private double _nextCheck;

    public Action? ReceiveAwardCallBack { get; set; } // gives the reward

    protected override void OnStart()
    {
        _startState = IDFAHelper.UpdateIDFAState();
        _nextCheck = Clock.Now;
        Find<Button>("btnOpenIDFA").AddClick(IDFAHelper.ClickOpenIDFA);
        Find<Button>("btnReceiveAward").AddClick(Receive);
        Refresh();
    }

    protected override void OnFrame(float delta)
    {
        if (IDFAHelper.state == IDFAEnterState.ReceiveAward || Clock.Now <= _nextCheck)
            return;
        _nextCheck++;
        // The player has given the permission while this entry was open, so the reward is offered immediately.
        if (IDFAHelper.UpdateIDFAState() != IDFAEnterState.NoReceiveAward || _startState != IDFAEnterState.NoOpenIDFA)
            return;
        IDFAHelper.ConfirmIDFAOpened();
        Receive();
    }

    private void Receive()
    {
        IDFAHelper.MarkIDFAAwardReceived();
        Refresh();
        Guard.Raise(ReceiveAwardCallBack);
    }

    private void Refresh()
    {
        var state = IDFAHelper.state;
        Find<Button>("btnOpenIDFA").Active = state == IDFAEnterState.NoOpenIDFA;
        Find<Button>("btnReceiveAward").Active = state == IDFAEnterState.NoReceiveAward;
        Find<UiNode>("objReceiveTips").Active = state == IDFAEnterState.ReceiveAward;
    }

    private T Find<T>(string name) where T : UiNode => Node.Named<T>(name) ?? throw new InvalidOperationException($"'{Node.Name}' has no element '{name}'.");
}
