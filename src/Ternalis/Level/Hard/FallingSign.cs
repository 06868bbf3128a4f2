/*
 * Shows a sign above the slot where the next falling toy would land, with the toy, the seconds
 * left and a hint of what its arrival does to the row. WillFall runs Appear, which undoes what an
 * earlier Leave has changed, and FallTime runs Count. In between, OnFrame moves the sign when the
 * row changes the toy's place, and calls Leave once the toy no longer waits on the board or the
 * level is being won.
 */
using System.Numerics;
using Brevonet;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class FallingSign : Component
{
    private const float Height = 144;
    private const float AppearTime = 0.3f, SlideTime = 0.2f, LeaveTime = 0.15f;
    private const float BeatTime = 0.07f, BeatSize = 1.18f;
    private const float TakenSize = 1.15f;
    private const int FewSeconds = 3; // the last ones are red and audible
    private const float ShakeTime = 1, ShakeAngle = 4, ShakesPerSecond = 9;

    private readonly UiNode _sign, _disc;
    private readonly Picture _slot, _arc;
    private readonly Label _time;
    private readonly ModelBox _toy, _ghost;
    private int _left;
    /// <summary>
    /// Index of the slot below the sign; -1 matches no slot, so the next frame slides the sign
    /// again.
    /// </summary>
    private int _place;
    private float _shake;
    private bool _isShown;

    public FallingSign(GamePlayUI window)
    {
        _sign = window.Get("Fall");
        (_disc, _slot, _arc) = (_sign.Named<UiNode>("FallDisc")!, _sign.Named<Picture>("FallSlot")!, _sign.Named<Picture>("FallBar")!);
        (_time, _toy, _ghost) = (_sign.Named<Label>("TxtFallTime")!, _sign.Named<ModelBox>("FallToy")!, _sign.Named<ModelBox>("FallGhost")!);
    }

    protected override void OnAdded()
    {
        this.Listen(RowMessages.WillFall, Appear);
        this.Listen(RowMessages.FallTime, Count);
        this.Listen(BoardMessages.Fit, () => _place = -1); // the slots have moved, and the sign slides to its own
    }

    protected override void OnFrame(float delta)
    {
        if (!_isShown)
            return;
        if (Slots.fallItem is not { IsAlive: true, State: ItemState.Normal } item || GameControl.I.GameState is GameState.GameSettle or GameState.GameWin)
        {
            Leave();
            return;
        }
        // In a full row the place can lie past the last slot; the sign then stays where it is.
        if (Slots.Row.PlaceFor(item.myName) is var place && place != _place && place < Slots.slotList.Count)
        {
            _place = place;
            _sign.MoveLocal(PlaceOf(place), SlideTime).With(Ease.OutCubic);
        }
        // Over a toy that already lies there, neither would be recognisable.
        _ghost.Active = _place == Slots.Row.Items.Count;
        ShowArrival(Slots.Foresee(item));
        // The disc shakes in the last second.
        _slot.Opacity = 0.8f + 0.2f * GameControl.I.Run.Beat;
        // Falls from 1 to 0 within a second, which gives 9 swings. As 9 is whole, the sine starts
        // and ends at 0 and the disc doesn't jump.
        _shake = Math.Max(0, _shake - delta);
        _disc.LocalAngles = new Vector3(0, 0, _shake > 0 ? ShakeAngle * MathF.Sin(_shake * ShakesPerSecond * MathF.Tau) : 0);
    }

    private void Appear(string model)
    {
        _isShown = true;
        // The countdown goes on when another toy is chosen: with an interval of 5 and a counter of
        // 2, the sign starts at 3.
        _left = Slots.fallItemIntervalMax - Slots.fallCounter;
        // Limited to the last slot, because PlaceOf uses it as an index.
        _place = Math.Min(Slots.Row.PlaceFor(Slots.fallItem!.myName), Slots.slotList.Count - 1);
        _shake = 0;
        ShowTime();
        foreach (var box in (ModelBox[])[_toy, _ghost])
        {
            box.Show(null);
            Assets.Load<Template>($"prefabs/{model}", box.Show);
        }

        // An earlier Leave may still be animating, and its Hide would switch off the sign that
        // appears now.
        Tweens.EndAll(_sign);
        Tweens.EndAll(_disc);
        _sign.Active = true;
        _sign.Opacity = 1;
        _sign.LocalPosition = PlaceOf(_place);
        _slot.Active = true;
        _disc.LocalPosition = default;
        _disc.LocalScale = Vector3.Zero;
        _disc.Scale(1, AppearTime).With(Ease.OutBack);
    }

    private void Count(int left)
    {
        _left = left;
        ShowTime();
        if (left is > 0 and <= FewSeconds)
            Sounds.Play(AudioParams.AUDIO_Tick);
        if (left == 1)
            _shake = ShakeTime;
        _time.LocalScale = Vector3.One;
        _time.Scale(BeatSize, BeatTime).Then(() => _time.Scale(1, BeatTime));
    }

    // Hides the sign: the disc follows the fallen toy into its slot, or bursts if the player was faster.
    private void Leave()
    {
        _isShown = false;
        _slot.Active = _ghost.Active = false;
        // FallingItems sends 0 before it drops the toy, so the count already tells a fall from a
        // pick.
        if (_left == 0)
        {
            // The sign hangs Height above its slot, so the same distance down ends in the slot.
            _disc.MoveLocal(-Vector3.UnitY * Height, LeaveTime);
            _disc.Scale(0, LeaveTime).Then(Hide);
        }
        else
        {
            _disc.Scale(TakenSize, LeaveTime);
            _sign.Fade(0, LeaveTime).Then(Hide);
        }
    }

    private void Hide() => _sign.Active = false;

    private void ShowTime()
    {
        _time.Text = $"{_left}";
        // With 2 of 5 seconds left, the arc is 0.4 full. Max avoids a division by zero.
        _arc.Fill = _left / (float)Math.Max(1, Slots.fallItemIntervalMax);
    }

    private void ShowArrival(Arrival arrival)
    {
        _sign.State("Arrival")!.Page = arrival switch { Arrival.Clears => "clears", Arrival.FillsRow => "fills", _ => "stays" };
        // Green wins over the last seconds' red, while a toy that would fill the row is red from
        // the start.
        _arc.Panel = arrival == Arrival.Clears ? "arc-green" : arrival == Arrival.FillsRow || _left <= FewSeconds ? "arc-red" : "arc-gold";
    }

    /// <summary>
    /// Converted to the space of the sign's parent, since the sign is placed and moved by local
    /// position.
    /// </summary>
    private Vector3 PlaceOf(int slot) =>
        PropAction3D.Instance!.CalWorldPositionToLocalRect((UiNode)_sign.Parent!, Slots.slotList[slot].slotTransform.Position) + Vector3.UnitY * Height;
}
