using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>A ring that has missed: it falls, bounces and rolls until it rests.</summary>
public sealed class RingItem : Component
{
    public const float Size = 1.2f;

    private const float SettleTime = 3; // shortest wait for the last ring, in seconds
    private const float LongestSettleTime = 6;

    private const float RestSpeed = 0.01f;
    private const float Abyss = -10;

    private Solid _body = null!;
    private Vector3 _force = new(0, -20, 0);
    private float _settleTimer;

    public bool isRing { get; set; }
    public bool needCheck { get; private set; } // for the last ring: the level ends when it comes to rest
    public bool IsAtRest => _body.IsAsleep || _body.Velocity.Length() <= RestSpeed || Node.Position.Y < Abyss;

    public void Init(Solid body, Vector3 force, bool needCheck)
    {
        (_body, _force, this.needCheck) = (body, force, needCheck);
        _settleTimer = 0;
    }

    protected override void OnFixedStep()
    {
        if (!_body.IsAsleep)
            _body.Push(_force * (_body.Mass * Clock.FixedStep));
    }

    protected override void OnFrame(float delta)
    {
        // A ring that falls around a toy during a pause is counted after it, so the level must not be lost before.
        if (!needCheck || GameControl.I.GameState != GameState.Gaming)
            return;
        _settleTimer += delta;
        if (_settleTimer < SettleTime || !IsAtRest && _settleTimer < LongestSettleTime)
            return;
        needCheck = false;
        RingMessages.CheckFail.Send(false);
    }
}
