using Brevonet;
using Diorama;
using Diorama.Motion;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

/// <summary>Blocks further requests until the guild server has answered, for ten seconds at most.</summary>
internal static class GuildWait
{
    private const float Unnoticed = 0.4f;
    private const float Longest = 10;

    // The pending request; null: none.
    private static readonly PerGame<object?> Current = new(static () => null);

    public static bool IsBusy => Current.Value is not null;

    /// <param name="ask">Sends the request. It must call its argument when the answer arrives.</param>
    public static void For(Action<Action> ask)
    {
        if (!IsBusy)
            Routine.Run(stop => Run(ask, stop));
    }

    private static async Task Run(Action<Action> ask, CancellationToken stop)
    {
        var (isAnswered, isLost, start) = (false, false, Clock.AlwaysNow);
        var wait = Current.Value = new object();
        using var listening = new CancellationTokenSource();
        FrameMessages.RequestLost.ListenUntil(listening.Token, NoteError);
        try
        {
            ask(End);
            await Wait.Until(() => isAnswered || isLost || Clock.AlwaysNow - start > Unnoticed, stop, TimeKind.Always);
            if (!isAnswered && !isLost)
            {
                LodingUI.OpenForPurchase();
                await Wait.Until(() => isAnswered || isLost || Clock.AlwaysNow - start > Longest, stop, TimeKind.Always);
                Windows.Close<LodingUI>();
            }
        }
        finally
        {
            listening.Cancel();
            Release();
        }
        if (isAnswered)
            return;
        Toast.Instance.Refuse("Guild.NoAnswer");
        // The server may have handled the request although its answer is missing, so ask for the player's guild again.
        GuildNetControl.I.UserGuildRequest();

        // Release first: the answer may trigger another request.
        void End()
        {
            isAnswered = true;
            Release();
        }

        void Release()
        {
            if (Current.Value == wait)
                Current.Value = null;
        }

        void NoteError(LostRequest request) => isLost |= request.Address?.Contains(GuildConsts.Folder) == true;
    }
}
