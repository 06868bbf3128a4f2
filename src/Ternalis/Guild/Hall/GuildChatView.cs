/*
 * Shows the guild's requests for lives and lets the player answer them or ask for lives himself.
 * Refresh sets the row count and ShowRow fills the rows from Guilds, while a timer updates the ask
 * button and its countdown every second. Asking and helping both go through GuildWait, so they do
 * nothing while another guild request is pending. End must be called when the view is no longer
 * used, or the timer keeps running.
 */
using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Requests for lives, newest at the bottom.</summary>
internal sealed class GuildChatView
{
    private readonly RowList _list;
    private readonly UiNode _quiet;
    private readonly Button _ask;
    private readonly Label _time;
    private readonly StateSet _wait;
    private readonly int _timer;
    /// <summary>
    /// Requests at the last refresh. The -1 stands for no refresh yet, so that filling the page for
    /// the first time plays no sound: -1 to 4 is silent, 4 to 5 is not.
    /// </summary>
    private int _count = -1;

    // Position of the last tapped help button; its coins fly from there.
    private Vector3? _paidAt;

    public GuildChatView(FGuildHallUI hall)
    {
        (_list, _quiet) = (hall.Get<RowList>("list_Chat"), hall.Get<UiNode>("Quiet"));
        (_ask, _time) = (hall.Get<Button>("btn_requestHP"), hall.Get<Label>("txt_time"));
        _wait = hall.Get<UiNode>("GuildChatView").State("Ask")!;
        _list.AddItemRender(ShowRow);
        _ask.AddClick(AskForLives);
        _timer = Timers.AddEngineEverySecondTimer(false, RefreshHelpCountdown);
    }

    public void End() => Timers.RemoveEngineTimer(_timer);

    public void ShowPay()
    {
        if (_paidAt is { } place)
            GameControl.I.PlayStarEffect(GameControl.CoinPath, GuildConsts.HelpPay, null, place, GameControl.I.CoinPos, sound: true);
        // Each tap pays for one effect; a second call without a new tap finds null and shows
        // nothing.
        _paidAt = null;
    }

    public void Refresh()
    {
        if (!Guilds.HaveGuild())
            return;
        RefreshHelpCountdown();
        var count = Guilds.GetGuildRecord().Count;
        _list.Count = count;
        _quiet.Active = count == 0;
        // Row 0 holds the newest request. It is brought into view only when the count changes, so
        // other refreshes leave the player's scroll position alone.
        if (count != _count)
            _list.ShowRow(0);
        if (_count >= 0 && count > _count)
            Sounds.Play(AudioParams.AUDIO_OPEN_POPUP);
        _count = count;
    }

    private void RefreshHelpCountdown()
    {
        // The timer calls this every second, even while the button is hidden or the player has no
        // guild.
        if (!Guilds.HaveGuild() || !_ask.IsActiveInTree)
            return;
        var mayAsk = Guilds.MayAskForLives();
        if (!mayAsk)
            _time.Text = TimeUtil.GetTimeLeft(Guilds.NextAsk);
        _wait.Page = mayAsk ? "ready" : "wait";
        _ask.Touchable = mayAsk;
    }

    public static void AskForLives()
    {
        if (!Guilds.MayAskForLives())
            return;
        NLogger.Log("btn_requestHP ");
        GuildWait.For(static answered => GuildNetControl.I.GuildHelpRegRequest(answered));
    }

    private void ShowRow(int index, UiNode row)
    {
        var requests = Guilds.GetGuildRecord();
        // The rows run backwards through the record: of 5 requests, row 0 shows number 4 and row 4
        // shows number 0.
        var request = requests[requests.Count - 1 - index];
        var helps = request.items.Count;
        if (!request.isMine)
            NLogger.Log("userInfo.guildNumInfo.uid***");
        row.State("chatObj")!.Page = request.isMine ? "selfChat" : "otherChat";
        row.State("HelpType")!.Page = request.items.Contains(GuildNetControl.I.GetDeviceId()) ? "have" : "none";
        row.State("Helps")!.Page = request.finished || helps >= GuildConsts.maxHelpTime ? "full" : "open";
        row.Named<Picture>("Avatar")!.ShowAvatar(request.uid);
        row.Named<Label>("txt_name")!.Text = request.isMine ? Texts.Get("Guild.Asked") : Texts.Get("Guild.Needs").Replace("XX", UITool.ToEllipsis(request.guildNumInfo.name));
        row.Named<Label>("txt_helpNum")!.Text = GloabalDesc.赠送体力上限(helps, GuildConsts.maxHelpTime);
        row.Named<Gauge>("progressBar")!.Value = helps;
        var help = row.Named<Button>("btn_help")!;
        // Both states were set just above. Help is possible only if this device isn't among the
        // helpers and the request still has room.
        help.Interactable = row.State("HelpType")!.Page == "none" && row.State("Helps")!.Page == "open";
        help.AddClick(Help, request, help);
    }

    private void Help(GuildChatInfo request, Button button)
    {
        // IsBusy is tested before TrytoHelp, because GuildWait.For would silently drop the request
        // after the help had already been accepted here.
        if (GuildWait.IsBusy || !Guilds.TrytoHelp(GuildNetControl.I.GetDeviceId(), request.uid))
            return;
        _paidAt = button.Middle;
        // Sent before the server answers, so that the listeners show the help at once.
        GuildMessages.RequestsChanged.Send();
        GuildWait.For(answered => GuildNetControl.I.RequestHelpOhter(request.uid, request.funId, answered));
    }
}
