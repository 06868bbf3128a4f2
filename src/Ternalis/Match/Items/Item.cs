using System.Numerics;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>
/// A toy on the board. Its name is its kind: three equal names match. The component is created anew each time a toy is placed on the board, so
/// everything it owns ends when the toy leaves the game.
/// </summary>
public sealed class Item : Component
{
    private const float PressedSize = 1.02f;
    private const float PressTime = 0.1f;
    private const float TurnsPerSecond = 10;
    private const float UsualSpin = 60;

    // Degrees to either side. With a larger angle, flat toys would be hard to recognize.
    private const float Sway = 15;

    private const float BounceSize = 1.15f;
    private const float BounceTime = 0.15f;
    private const float HintTime = 3;
    private const float EntranceTime = 2;
    private const float WobbleTime = 1;

    // Strength of squash and stretch. Higher values make toys look flat.
    private const float Wobble = 0.4f;

    private const float WiggleTime = 0.4f;

    private const float HopSpeed = 10;

    // Mass while hopping. High enough to push other toys aside.
    private const float HopMass = 100;

    private Quaternion _upright;
    private Vector3 _size;
    private Outline? _ownOutline;
    private Tween? _hint, _wiggle;
    private bool _isNext;

    public ItemState State { get; set; }

    /// <summary>The kind. Three equal ones match.</summary>
    public string myName { get; private set; } = "";

    /// <summary>Starting place. The toy returns there if it leaves the board.</summary>
    public Vector3 initPos { get; set; }

    /// <summary>False for cubes and collectible objects.</summary>
    public bool IsOrdinary => Node.Tag is not (Consts.Tag_PropCube or Consts.Tag_Collect);

    /// <summary>Runs when the toy enters the slot row.</summary>
    public Action? selectAction { get; set; }

    /// <summary>
    /// Rotation around its vertical axis in degrees per second. At the usual speed, the toy only sways, as in the slot row; on the way back to the
    /// board it spins.
    /// </summary>
    public float rotateSpeed { get; set; } = UsualSpin;

    /// <summary>Current rotation in degrees, or the phase of the swaying.</summary>
    public float rotValue { get; set; }

    public bool IsTurning { get; private set; }

    /// <summary>The node that moves in flight and in the slot row. The models don't need a separate pivot.</summary>
    public Node centerTransform => Node;

    public Solid Body { get; private set; } = null!;

    public Figure MeshRender { get; private set; } = null!;

    /// <summary>Stores the toy's current size and orientation as its normal ones.</summary>
    public void Init()
    {
        (myName, _size, _upright) = (Node.Name, Node.LocalScale, Node.Rotation);
        Body = Node.Get<Solid>()!;
        MeshRender = Node.Get<Figure>()!;
        MeshRender.Shading = GameContent.DefaultShader;
        RestoreOutline();
        Body.Mass = 1;
        SetRig(true);
    }

    /// <summary>Turns physics on, or holds the toy in place.</summary>
    public void SetRig(bool on)
    {
        Body.Kind = on ? SolidKind.Free : SolidKind.Held;
        if (!on)
            return;
        Node.Layer = Consts.LAYER_ITEMS;
        Body.Enabled = true;
    }

    /// <summary>Disables physics and collisions.</summary>
    public void SetDisable()
    {
        SetRig(false);
        Body.Enabled = false;
    }

    public void SetOutLine(bool on, Outline? outline = null) => MeshRender.Outline = on ? outline : null;

    /// <summary>Highlights the toy while it is on the board.</summary>
    public void SetOutLineForTime_Normal()
    {
        _ownOutline = Outlines.Marked;
        RestoreOutline();
    }

    /// <summary>Marks the toy as the next one to fall into the slot row.</summary>
    public void MarkNext(bool on)
    {
        _isNext = on;
        if (State == ItemState.Normal)
            RestoreOutline();
    }

    /// <summary>Highlights the toy under the mouse.</summary>
    public void PointAt(bool on)
    {
        if (on && MeshRender.Outline is null)
            SetOutLine(true, Outlines.Pointed);
        else if (!on && MeshRender.Outline == Outlines.Pointed)
            RestoreOutline();
    }

    /// <summary>Called while the toy is pressed. It grows a little and stays in place.</summary>
    public void Press()
    {
        RemoveTip();
        SetRig(false);
        SetOutLine(true, Outlines.Selected);
        Node.Scale(_size * PressedSize, PressTime);
    }

    public void Release()
    {
        RestoreOutline();
        if (State != ItemState.Normal)
            return;
        // The physics body uses this size. The following animation only changes the visible model.
        var size = Node.LocalScale;
        Node.LocalScale = _size;
        SetRig(true);
        Node.Scale(size, PressTime).From();
    }

    /// <summary>Called when the toy is touched but can't be picked.</summary>
    public void Wiggle()
    {
        if (_wiggle is not { IsAlive: true })
            _wiggle = Node.ShakeScale(WiggleTime, Wobble / 2).OwnedBy(this);
    }

    /// <summary>Lets the toy hop as a hint.</summary>
    public void SetOutLineForTip()
    {
        if (_hint is { IsAlive: true })
            return;
        Sounds.Play(AudioParams.AUDIO_OPEN_POPUP);
        SetOutLine(true, Outlines.Marked);
        Body.Mass = HopMass;
        Body.Velocity += Vector3.UnitY * HopSpeed;
        _hint = Delay.Call(this, HintTime, RemoveTip);
    }

    public void RemoveTip()
    {
        if (_hint is null)
            return;
        _hint.End();
        _hint = null;
        Body.Mass = 1;
        RestoreOutline();
    }

    /// <summary>Animates a toy created by a prop. It can't be picked until the end.</summary>
    public void SetOutLineForTime()
    {
        Sounds.Play(AudioParams.AUDIO_ITEM_REMOVED);
        Node.ShakeScale(WobbleTime, Wobble).OwnedBy(this);
        State = ItemState.Ready;
        Node.Layer = Consts.LAYER_Backing;
        MeshRender.Shading = Shading.Appear;
        SetOutLine(true, Outlines.Marked);
        Delay.Call(this, EntranceTime, () =>
        {
            State = ItemState.Normal;
            Node.Layer = Consts.LAYER_ITEMS;
            MeshRender.Shading = GameContent.DefaultShader;
            RestoreOutline();
        });
    }

    /// <summary>Changes the parent without moving the toy.</summary>
    public void SetParent(Node parent) => Node.SetParent(parent, keepWorld: true);

    /// <summary>Turns the toy upright and starts its rotation.</summary>
    public void DoRotate()
    {
        if (IsTurning)
            return;
        IsTurning = true;
        selectAction?.Invoke();
    }

    public void StopRotate()
    {
        IsTurning = false;
        rotateSpeed = UsualSpin;
    }

    /// <param name="share">Relative to its size on the board.</param>
    public Tween Resize(float share, float seconds) => Node.Scale(_size * share, seconds);

    public void Bounce(float share) => Resize(share * BounceSize, BounceTime / 3).Then(() => Resize(share, BounceTime));

    /// <summary>Called when the toy leaves the slot row for good.</summary>
    public void RemoveCenterObj() => StopRotate();

    protected override void OnFrame(float delta)
    {
        if (!IsTurning)
            return;
        rotValue = (rotValue + rotateSpeed * delta) % 360;
        var turn = rotateSpeed == UsualSpin ? Sway * MathF.Sin(float.DegreesToRadians(rotValue)) : rotValue;
        var goal = _upright * Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(turn));
        Node.Rotation = Quaternion.Slerp(Node.Rotation, goal, 1 - MathF.Exp(-TurnsPerSecond * delta));
    }

    private void RestoreOutline() => MeshRender.Outline = _isNext ? Outlines.Marked : _ownOutline;
}
