using Brevonet;
using Diorama.Motion;

namespace Ternalis;

/// <summary>In some levels one object after the other falls into the row by itself, unless the player takes one of its kind before.</summary>
internal sealed class FallingItems(SlotItemModel row)
{
    /// <summary>Until a level says something else.</summary>
    private const int UsualInterval = 5;

    /// <summary>The next one. It may have left the board meanwhile; then another one is chosen.</summary>
    public Item? Next { get; private set; }

    public FallTimer Timer { get; private set; } = new(UsualInterval);

    private bool IsWaiting => Next is { IsAlive: true, State: ItemState.Normal };

    public void Announce(Item? item)
    {
        Forget();
        Next = item;
        if (item is null)
            return;
        item.MarkNext(true);
        // Cubes and finds lie in folders that are called like their tags.
        RowMessages.WillFall.Send(item.IsOrdinary ? item.myName : $"{item.Node.Tag}/{item.myName}");
    }

    /// <summary>Another second.</summary>
    public void Tick()
    {
        if (GameControl.I.GameState != GameState.Gaming)
            return;
        if (!IsWaiting)
        {
            RowMessages.ChooseFalling.Send();
            return;
        }
        var left = Timer.Tick();
        RowMessages.FallTime.Send(left);
        if (left == 0)
            Drop();
        else if (left == 1)
            RowMessages.FlashLight.Send();
    }

    /// <summary>An object has come into the row. One of the kind that was to fall is enough.</summary>
    public void Arrive(string kind)
    {
        if (Next?.myName == kind)
            Forget();
    }

    public void Restart(int interval)
    {
        Forget();
        Timer = new FallTimer(interval);
    }

    private void Drop()
    {
        if (row.Cantouch)
        {
            row.MoveItemToSlot(Next!, slow: true);
            Delay.Call(GameControl.I.Run, row.flyTime, static () => UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_Bomb));
        }
        Forget();
    }

    private void Forget()
    {
        if (Next is { IsAlive: true })
            Next.MarkNext(false);
        Next = null;
    }
}
