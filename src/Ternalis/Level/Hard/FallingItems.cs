namespace Ternalis;

/// <summary>In some levels, toys fall into the slot row one by one, unless the player picks one of the same kind first.</summary>
internal sealed class FallingItems(SlotItemModel row)
{
    // Used for levels without a value.
    private const int UsualInterval = 5;

    /// <summary>The next toy to fall. If it has left the board, another one is chosen.</summary>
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
        // Folders of cubes and collectible objects are named after their tags.
        RowMessages.WillFall.Send(item.IsOrdinary ? item.myName : $"{item.Node.Tag}/{item.myName}");
    }

    /// <summary>Call once a second.</summary>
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

    /// <summary>Called when a toy enters the slot row. If it is of the kind that was about to fall, another one is chosen.</summary>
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
            Delay.Call(GameControl.I.Run, row.flyTime, static () => Sounds.Play(AudioParams.AUDIO_Bomb));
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
