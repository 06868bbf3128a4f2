/*
 * Blows toys upwards when the fan is used, then blocks the fan for 7 seconds and pauses the combo
 * for 8.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class FanAction(Node container) : Component
{
    private const float CoolDown = 7;
    private const float ComboPause = 8;
    private const float Up = 45;
    private const float Sideways = 3;

    private bool _isReady = true;

    protected override void OnAdded() => this.Listen(PropMessages.UseFan, wish => Use(wish.IsFree));

    private void Use(bool isFree)
    {
        // Payment comes last, so that a blocked slot row or a resting fan costs the player
        // nothing.
        if (!Slots.Cantouch || !_isReady || !PropUse.Pay(PropType.Fan, isFree))
            return;

        _isReady = false;
        Delay.Call(this, CoolDown, () => _isReady = true);
        GameControl.I.Run.Rules.Combo.Pause(ComboPause);
        Sounds.Play(AudioParams.AUDIO_Fan);
        PropMessages.FanRests.Send();
        Blow();
    }

    // Uncovers other toys: those that match the slot row stay in place, and every fourth.
    private void Blow()
    {
        var wanted = Slots.Row.Items.Select(item => item.myName).ToHashSet();
        // The index counts all toys, including those that match the row. Of eight toys, numbers 3
        // and 7 stay in any case.
        foreach (var (index, item) in container.All<Item>().Index())
            if (index % 4 != 3 && !wanted.Contains(item.myName))
                item.Body.Velocity = new Vector3(Sideways * Rng.Game.Next(-10, 10), Up, 0);
    }
}
