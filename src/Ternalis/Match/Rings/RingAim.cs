/*
 * Turns the drag of a finger into a throw. Update reads the touch and, while aiming, lets Show
 * display the dots, the mark and the lean of the hand. On release, LetGo passes the flight to
 * thrown. Both get it from FlightFor, so display and throw follow the same rules. Stop ends the
 * aiming in each case and clears the display.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Motion;

namespace Ternalis;

internal sealed class RingAim(RingManager booth, RingToys toys, RingMark mark, RingHand hand, Action<RingFlight, RingPlace?> thrown)
{
    private const float ShortestPull = 40; // dragging less, or downwards, doesn't throw
    private const float AimTime = 0.04f; // seconds that dots and mark lag behind the finger

    private static readonly Vector3 Gravity = new(0, -20, 0);

    private bool _aiming;
    /// <summary>
    /// _pull is the drag since the touch began, in view units. _shownPull follows it smoothly and
    /// is only for display.
    /// </summary>
    private Vector2 _touchStart, _lastAimPoint, _pull, _shownPull, _pullSpeed;
    private RingToy? _target;

    private static bool IsFirstLesson => Rings.RingLead;

    private bool CanThrow => booth.Rules.RingsLeft > 0 && !booth.Rules.IsBoardEmpty && !GameControl.I.Run.Rules.Clock.IsOver;

    public void Update(float delta)
    {
        ReadTouch();
        if (_aiming)
            Show(delta);
    }

    public void Stop()
    {
        if (!_aiming)
            return;
        _aiming = false;
        Hide();
    }

    private void ReadTouch()
    {
        // Just a single finger aims. With more, the aim stays as it is until one is left; with
        // none, it is dropped.
        if (Input.Touches is not [var touch])
        {
            // The touch was interrupted, for example by losing the focus.
            if (Input.Touches.Count == 0)
                Stop();
            return;
        }
        if (touch.Phase == TouchPhase.Began && !Utils.IsClickOnUI() && CanThrow)
        {
            _aiming = true;
            _touchStart = _lastAimPoint = touch.Position;
            _pull = _shownPull = _pullSpeed = default;
        }
        if (!_aiming)
            return;
        var way = Vector2.Abs(touch.Position - _lastAimPoint);
        // Ignores the trembling of the finger. The distance counts from the last accepted point,
        // so slow movements add up and aren't lost.
        if (way.X > booth.changeMin || way.Y > booth.changeMin)
        {
            _lastAimPoint = touch.Position;
            // With 2 pixels per unit, a drag of 100 pixels is a pull of 50, enough for a throw.
            _pull = (touch.Position - _touchStart) / View.PixelsPerUnit;
            // The first throws go straight ahead to make them easier.
            if (IsFirstLesson)
                _pull.X = 0;
        }
        // Comes after the update of _pull, so the last movement still counts.
        if (touch.Phase == TouchPhase.Ended)
            LetGo();
    }

    private void LetGo()
    {
        var pull = _pull;
        Stop();
        // The rings were last checked when the touch began, so they are checked again.
        if (pull.Y < ShortestPull || booth.Rules.RingsLeft <= 0)
            return;
        var (flight, place) = FlightFor(pull);
        thrown(flight, place);
    }

    private void Show(float delta)
    {
        _shownPull = new Vector2(
            Tweens.Chase(_shownPull.X, _pull.X, ref _pullSpeed.X, AimTime, delta),
            Tweens.Chase(_shownPull.Y, _pull.Y, ref _pullSpeed.Y, AimTime, delta));
        // Tests the real pull, like LetGo, so the dots show whether letting go now would throw.
        if (_pull.Y < ShortestPull)
        {
            Hide();
            return;
        }
        var (flight, place) = FlightFor(_shownPull);
        // A place whose toy hasn't loaded yet gives null, and the mark stays pale.
        var target = place is null ? null : toys.At(place);
        // Only on a change, otherwise the pop and the sound would start again in each frame.
        if (target != _target)
            PointAt(target);
        booth.line.Flight = flight;
        mark.Show(flight.Landing, target is not null);
        // A landing point at RingBoard.Beside or further out gives the full lean.
        hand.Side = Math.Clamp(flight.Landing.X / RingBoard.Beside, -1, 1);
    }

    private void Hide()
    {
        PointAt(null);
        booth.line.Flight = null;
        mark.Hide();
        hand.Side = 0;
    }

    /// <summary>
    /// Calculates the free flight first. If the rules find a place near its landing point, a flight
    /// to the middle of that place replaces it; otherwise the target is null.
    /// </summary>
    private (RingFlight Flight, RingPlace? Target) FlightFor(Vector2 pull)
    {
        var flight = new RingFlight(booth.startPos, RingPull.ToVelocity(pull, booth.Speed), Gravity);
        // Near a toy, the throw is adjusted to hit it.
        return booth.Rules.Aim(flight.Landing) is { } place ? (RingFlight.To(place.Spot, booth.startPos, booth.Speed, Gravity), place) : (flight, null);
    }

    private void PointAt(RingToy? target)
    {
        // The old target loses its outline first, so at most one toy is marked. Null only clears
        // it, without pop or sound.
        _target?.PointAt(false);
        _target = target;
        if (target is null)
            return;
        target.PointAt(true);
        mark.Pop();
        Sounds.Play(AudioParams.AUDIO_RingAim);
    }
}
