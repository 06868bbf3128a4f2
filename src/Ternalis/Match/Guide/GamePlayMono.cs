using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Moves a hand repeatedly from an object of the scene to a UI element, until a message stops it.</summary>
public sealed class GamePlayMono : Component
{
    private const string StartTag = "Tag2";
    private const float MoveTime = 1.5f;

    private static readonly Message Ended = new(GameEvent.End_NueHand);
    private static readonly Vector3 BesideStart = new(0.8f, -1, 0);

    private Vector3 _goal;
    private bool _isMoving;

    public bool Go { get; set; } // starts the movement
    public bool flag { get; set; } // searches for start and target
    public required UiNode Hand { get; init; }
    public required UiNode handtarget { get; init; }
    public required UiNode UIHelper { get; init; } // the hand is positioned in it
    public Node? curobj { get; private set; } // where the hand starts

    public static Vector3 CalWorldPositionToLocalRect(UiNode rect, Vector3 point) => new(GameHelper.ScenePosToLocalPos(rect, point), 0);

    public void Refresh() // the hand starts moving a moment later
    {
        Hand.Active = true;
        Delay.Call(this, MoveTime, () => Go = true);
    }

    protected override void OnAdded() => this.Listen(Ended, End);

    protected override void OnFrame(float delta)
    {
        if (flag && curobj is null)
            FindWay();
        if (Go)
            Begin();
    }

    private void FindWay()
    {
        flag = false;
        curobj = Stage.Tagged(StartTag);
        if (curobj is null)
            return;
        _goal = handtarget.Position;
        NLogger.Log($"targetPos:{_goal}");
        Hand.LocalPosition = CalWorldPositionToLocalRect(UIHelper, curobj.Position + BesideStart);
        Refresh();
    }

    private void Begin()
    {
        Go = false;
        _isMoving = true;
        NLogger.Log("手指注册手指注册手指注册");
        Hand.Active = true;
        Hand.Move(_goal, MoveTime).With(Ease.InOutQuint).Repeat(-1).OwnedBy(this);
    }

    private void End()
    {
        if (!_isMoving)
            return;
        _isMoving = false;
        NLogger.Log("手指调用手指调用手指调用手指调用");
        Hand.Active = false;
    }
}
