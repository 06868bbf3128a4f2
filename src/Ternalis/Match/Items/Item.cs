using System.Numerics;
using Brevonet;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>
/// Makes a node an object of the board. Its name is its kind: three of one name match. Every time an object is put on the board it gets a new one,
/// so whatever belongs to an <see cref="Item"/> ends when its object leaves the game.
/// </summary>
public sealed class Item : Component
{
    private const float PressedSize = 1.02f;
    private const float PressTime = 0.1f;
    private const float TurnsPerSecond = 10;
    private const float UsualSpin = 60;

    /// <summary>Degrees to either side. Farther, and flat toys would show their edges, by which nobody knows them.</summary>
    private const float Sway = 15;

    private const float BounceSize = 1.15f;
    private const float BounceTime = 0.15f;
    private const float HintTime = 3;
    private const float EntranceTime = 2;
    private const float WobbleTime = 1;

    /// <summary>Strength of the squeezing. More would make objects look flat.</summary>
    private const float Wobble = 0.4f;

    private const float WiggleTime = 0.4f;

    private const float HopSpeed = 10;

    /// <summary>Mass while hopping: heavy, so that the object pushes others aside.</summary>
    private const float HopMass = 100;

    private Quaternion _upright;
    private Vector3 _size;
    private Outline? _ownOutline;
    private Tween? _hint, _wiggle;
    private bool _isNext;

    public ItemState State { get; set; }

    /// <summary>Its kind: three of one name match.</summary>
    public string myName { get; private set; } = "";

    /// <summary>Where it was born, and returns to when it falls off the board.</summary>
    public Vector3 Home { get; set; }

    /// <summary>An ordinary object, neither a cube nor a find.</summary>
    public bool IsOrdinary => Node.Tag is not (Consts.Tag_PropCube or Consts.Tag_Collect);

    /// <summary>Runs when it takes its place in the row.</summary>
    public Action? selectAction { get; set; }

    /// <summary>Degrees a second about its own upright axis. At the usual speed it only sways, as in the row; on its way back from there it spins.</summary>
    public float rotateSpeed { get; set; } = UsualSpin;

    /// <summary>Degrees by which it has turned, or how far it is in its swaying.</summary>
    public float rotValue { get; set; }

    public bool IsTurning { get; private set; }

    /// <summary>What moves while it flies and lies in the row. It has no pivot of its own: the models' middles are near enough.</summary>
    public Node centerTransform => Node;

    public Solid Body { get; private set; } = null!;

    public Figure MeshRender { get; private set; } = null!;

    /// <summary>Takes the object as it is now: this size and this way up are its own.</summary>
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

    /// <summary>Lets it fall and be hit, or holds it where it is.</summary>
    public void SetRig(bool on)
    {
        Body.Kind = on ? SolidKind.Free : SolidKind.Held;
        if (!on)
            return;
        Node.Layer = Consts.LAYER_ITEMS;
        Body.Enabled = true;
    }

    /// <summary>Nothing touches it any more.</summary>
    public void SetDisable()
    {
        SetRig(false);
        Body.Enabled = false;
    }

    public void SetOutLine(bool on, Outline? outline = null) => MeshRender.Outline = on ? outline : null;

    /// <summary>Marks it as long as it lies on the board.</summary>
    public void SetOutLineForTime_Normal()
    {
        _ownOutline = Outlines.Marked;
        RestoreOutline();
    }

    /// <summary>It will fall into the row by itself, or no longer.</summary>
    public void MarkNext(bool on)
    {
        _isNext = on;
        if (State == ItemState.Normal)
            RestoreOutline();
    }

    /// <summary>Shows that a press would take it, or no longer.</summary>
    public void PointAt(bool on)
    {
        if (on && MeshRender.Outline is null)
            SetOutLine(true, Outlines.Pointed);
        else if (!on && MeshRender.Outline == Outlines.Pointed)
            RestoreOutline();
    }

    /// <summary>The player's finger is on it: it grows a little and stays where it is.</summary>
    public void Press()
    {
        RemoveTip();
        SetRig(false);
        SetOutLine(true, Outlines.Selected);
        Node.Scale(_size * PressedSize, PressTime);
    }

    /// <summary>The finger has left it.</summary>
    public void Release()
    {
        RestoreOutline();
        if (State != ItemState.Normal)
            return;
        // The physics body takes this size. The animation that follows only changes what is drawn.
        var size = Node.LocalScale;
        Node.LocalScale = _size;
        SetRig(true);
        Node.Scale(size, PressTime).From();
    }

    /// <summary>It was touched, but can't be taken now.</summary>
    public void Wiggle()
    {
        if (_wiggle is not { IsAlive: true })
            _wiggle = Node.ShakeScale(WiggleTime, Wobble / 2).OwnedBy(this);
    }

    /// <summary>Points it out for a while: it hops.</summary>
    public void SetOutLineForTip()
    {
        if (_hint is { IsAlive: true })
            return;
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_OPEN_POPUP);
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

    /// <summary>The entrance of an object that a prop has made. Until it is over, it can't be picked.</summary>
    public void SetOutLineForTime()
    {
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_ITEM_REMOVED);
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

    /// <summary>Hangs it below another node, where it is.</summary>
    public void SetParent(Node parent) => Node.SetParent(parent, keepWorld: true);

    /// <summary>Stands up and begins to turn.</summary>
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

    /// <param name="share">Of its size on the board.</param>
    public Tween Resize(float share, float seconds) => Node.Scale(_size * share, seconds);

    /// <summary>Springs a little when it has landed.</summary>
    public void Bounce(float share) => Resize(share * BounceSize, BounceTime / 3).Then(() => Resize(share, BounceTime));

    /// <summary>It leaves the row for good.</summary>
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
