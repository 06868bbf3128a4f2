namespace Ternalis;

// In some levels, toys fall into the slot row one by one, unless the player picks one of the same kind first.
internal sealed class FallingItems(SlotItemModel row)
{
    private const int UsualInterval = 5;

    public Item? Next { get; private set; } // if it has left the board, another one is chosen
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

    public void Tick() // once a second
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
