using System.Numerics;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>A toy on the board. The component is new each time, so that everything it owns ends when the toy leaves the game.</summary>
public sealed class Item : Component
{
    private const float PressedSize = 1.02f;
    private const float PressTime = 0.1f;
    private const float TurnsPerSecond = 10;
    private const float UsualSpin = 60;
    private const float Upright = 0.9999f; // cosine of half the angle that nobody sees
    private const float BounceSize = 1.15f;
    private const float BounceTime = 0.15f;
    private const float HintTime = 3;
    private const float EntranceTime = 2;
    private const float WobbleTime = 1;
    private const float Wobble = 0.4f; // strength of squash and stretch; higher values make toys look flat
    private const float WiggleTime = 0.4f;

    private const float HopSpeed = 10;
    private const float HopMass = 100; // high enough to push other toys aside

    private Quaternion _upright;
    private Vector3 _size;
    private Outline? _ownOutline;
    private Tween? _hint, _wiggle;
    private bool _isNext;

    public ItemState State { get; set; }
    public string myName { get; private set; } = ""; // the kind: three equal ones match
    public Vector3 initPos { get; set; } // the toy returns there if it leaves the board
    public bool IsOrdinary => Node.Tag is not (Consts.Tag_PropCube or Consts.Tag_Collect);
    public Action? selectAction { get; set; }

    public float rotateSpeed { get; set; } = UsualSpin; // degrees per second
    public float rotValue { get; set; } // degrees
    public bool IsTurning { get; private set; }
    public Node centerTransform => Node; // the models don't need a separate pivot
    public Solid Body { get; private set; } = null!;
    public Figure MeshRender { get; private set; } = null!;

    public void Init() // its current size and orientation become the normal ones
    {
        (myName, _size, _upright) = (Node.Name, Node.LocalScale, Node.Rotation);
        Body = Node.Get<Solid>()!;
        MeshRender = Node.Get<Figure>()!;
        MeshRender.Shading = GameContent.DefaultShader;
        RestoreOutline();
        Body.Mass = 1;
        SetRig(true);
    }

    public void SetRig(bool on) // turns physics on, or holds the toy in place
    {
        Body.Kind = on ? SolidKind.Free : SolidKind.Held;
        if (!on)
            return;
        Node.Layer = Consts.LAYER_ITEMS;
        Body.Enabled = true;
    }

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

    public void MarkNext(bool on)
    {
        _isNext = on;
        if (State == ItemState.Normal)
            RestoreOutline();
    }

    public void PointAt(bool on)
    {
        if (on && MeshRender.Outline is null)
            SetOutLine(true, Outlines.Pointed);
        else if (!on && MeshRender.Outline == Outlines.Pointed)
            RestoreOutline();
    }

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
        Sounds.Play(AudioParams.AUDIO_SELECT_ITEM);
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

    public void SetParent(Node parent) => Node.SetParent(parent, keepWorld: true);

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

    public Tween Resize(float share, float seconds) => Node.Scale(_size * share, seconds); // a share of its size on the board

    public void Bounce(float share) => Resize(share * BounceSize, BounceTime / 3).Then(() => Resize(share, BounceTime));

    public void RemoveCenterObj() => StopRotate(); // the toy leaves the slot row for good

    protected override void OnFrame(float delta)
    {
        if (!IsTurning)
            return;
        if (!Player.IsPaused)
            rotValue = (rotValue + rotateSpeed * delta) % 360;
        var goal = _upright * Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(rotValue));
        // Toys stand still during a pause, since a still picture costs nothing. But one that has just been picked becomes upright first.
        if (!Player.IsPaused || MathF.Abs(Quaternion.Dot(Node.Rotation, goal)) < Upright)
            Node.Rotation = Quaternion.Slerp(Node.Rotation, goal, 1 - MathF.Exp(-TurnsPerSecond * delta));
    }

    private void RestoreOutline() => MeshRender.Outline = _isNext ? Outlines.Marked : _ownOutline;
}
