using Brevonet;
using Diorama;
using Diorama.Motion;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

/// <summary>
/// Waits for an answer of the guild server. The player can't ask for a second thing meanwhile, sees that he has to wait when it takes long, and goes on
/// without an answer when none comes.
/// </summary>
internal static class GuildWait
{
    private const float Unnoticed = 0.4f;
    private const float Longest = 10;

    /// <summary>What is waited for; null: nothing.</summary>
    private static readonly PerGame<object?> Current = new(static () => null);

    /// <summary>A request would not be sent now.</summary>
    public static bool IsBusy => Current.Value is not null;

    /// <param name="ask">Sends the request. It gets what has to be called at the answer.</param>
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
        // The server may have done it although its answer is missing, so the player's guild is asked for again.
        GuildNetControl.I.UserGuildRequest();

        // The answer may lead to another request at once.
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
