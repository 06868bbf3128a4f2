using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Controls a ring level: the player drags to aim and releases to throw a ring over a toy.</summary>
public sealed class RingManager : Component
{
    private const int UsualRings = 100; // for levels without a value
    private const float LowEnough = 1.7f; // higher rings lie on a toy's head, not around it

    private readonly List<Node> _ringObjList = [];
    private RingToys _toys = null!;
    private RingRules _rules = new([], 0);
    private RingHand _hand = null!;
    private RingPole _pole = null!;
    private RingMark _mark = null!;
    private RingLamps _lamps = null!;
    private RingAim _aim = null!;
    private int _ringCounter;
    private int _ringsInTheAir;

    public static RingManager? Instance => Stage.First<RingManager>();

    public Node RingObj { get; private set; } = null!; // template for all rings
    public Node TargetObj => _mark.Node;
    public Vector3 startPos { get; private set; }
    public RingTrail line { get; private set; } = null!;
    public Node ringContent { get; private set; } = null!;
    public float Speed { get; set; } = 15; // away from the player
    public Node? leadObj { get; private set; } // the tutorial's hand; null if it isn't shown
    public float tipIntervalMax { get; set; } = 10; // seconds without a throw before the tutorial appears
    public float tipInterval { get; set; } = 10; // seconds left
    public int changeMin { get; set; } = 1; // smallest movement of the finger that changes the aim, in pixels
    public bool itemCanCreate { get; private set; } = true; // false once the last ring has come to rest and toys are left
    public RingRules Rules => _rules;

    private bool IsLastRing => _rules.RingsLeft == 1 && !Rings.RingLead;

    public void Init() => startPos = line.Node.Position;

    public void SetLeadObj(Node icon) => leadObj = icon;

    public void CompleteRingLead()
    {
        Rings.RingLead = false;
        RestTutorial();
    }

    protected override void OnAdded()
    {
        (line, _hand, _pole) = (Stage.First<RingTrail>()!, Stage.First<RingHand>()!, Stage.First<RingPole>()!);
        _lamps = Stage.First<RingLamps>()!;
        (RingObj, _mark) = (Stage.Find("RingObj", inactive: true)!, Stage.Find("TargetObj", inactive: true)!.Get<RingMark>()!);
        ringContent = Stage.Find("ringContent")!;
        _toys = new RingToys(Stage.Find("toys")!);
        _aim = new RingAim(this, _toys, _mark, _hand, Throw);
        Init();
        this.Listen(LevelMessages.Restarted, Begin);
        this.Listen(LevelMessages.WentHome, _toys.Clear);
        this.Listen(RingMessages.CanThrow, can => itemCanCreate = can);
        this.Listen(RingMessages.CheckFail, _ => CheckFail());
        Begin();
    }

    protected override void OnRemoved() => _toys.Clear();

    protected override void OnFrame(float delta)
    {
        if (GameControl.I.GameState != GameState.Gaming)
        {
            _aim.Stop();
            return;
        }
        if (_toys.AreGone)
            GameControl.I.WinRings();
        else if (!itemCanCreate || IsTimeUp())
            GameControl.I.LoseRings();
        else
            Play(delta);
    }

    // A ring that is in the air when the time runs out still counts.
    private bool IsTimeUp() => GameControl.I.Run.Rules.Clock.IsOver && _ringsInTheAir == 0 && !_rules.IsBoardEmpty;

    private void Begin()
    {
        foreach (var ring in _ringObjList)
            ring.Destroy();
        _ringObjList.Clear();
        _aim.Stop();
        var level = Rings.GetRingLevelConfig();
        _rules = new RingRules(RingBoard.Fill(level, Rng.Game), level.RingCount > 0 ? level.RingCount : UsualRings);
        (_ringCounter, _ringsInTheAir, itemCanCreate) = (0, 0, true);
        _toys.Build(_rules.Places);
        GameControl.I.Run.Rules.SetTargets(_rules.Places.CountBy(static place => place.Kind));
        RestTutorial();
        RingMessages.HideWords.Send();
        // Start the tutorial immediately for new players.
        if (Rings.RingLead)
            tipInterval = 0;
        TakeNext();
    }

    private void Play(float delta)
    {
        if (leadObj is null && (tipInterval -= delta) <= 0)
            RingMessages.ShowHand.Send();
        _aim.Update(delta);
    }

    private void Throw(RingFlight flight, RingPlace? place)
    {
        Sounds.Play(AudioParams.AUDIO_BUTTON_CLICK, AudioParams.AUDIO_RingThrow);
        var isFree = Rings.RingLead;
        _rules.Throw(place, isFree);
        if (isFree)
        {
            RingMessages.HideWords.Send();
        }
        else
        {
            Rings.IsLost = true;
            RingMessages.Cost.Send();
            RestTutorial();
        }
        Launch(flight, place is null ? null : _toys.At(place));
        TakeNext();
    }

    private void Launch(RingFlight flight, RingToy? target)
    {
        var ring = RingObj.Duplicate(ringContent);
        ring.Name = $"ringObj{_ringCounter++}";
        ring.LocalScale = new Vector3(RingItem.Size);
        (ring.Position, ring.Rotation) = (startPos, _hand.Node.Rotation);
        ring.Get<Figure>()!.Tint = _hand.Color;
        ring.Add(new RingShades());
        _ringObjList.Add(ring);
        _ringsInTheAir++;
        var isLast = _rules.RingsLeft == 0;
        if (target is null)
        {
            ring.Add(new RingMiss(flight, isLast, _toys, OnMissed, OnRested));
            return;
        }
        var isLastToy = _rules.Places.All(place => place.IsRinged || place == target.Place);
        ring.Add(new RingFall(flight, target, isSlow: isLast && isLastToy, OnLanded));
    }

    private void OnMissed(Node ring)
    {
        Land(ring);
        _rules.Miss();
        Sounds.Play(AudioParams.AUDIO_RingMiss);
    }

    // A ring may land around a toy that it wasn't aimed at. If thrown high, it can come to rest after the last ring, and then ends the level.
    private void OnRested(Node ring)
    {
        if (GameControl.I.GameState != GameState.Gaming)
            return;
        if (ring.Position.Y < LowEnough && _rules.Around(ring.Position) is { } place && _toys.At(place) is { } toy)
        {
            ring.Get<RingMiss>()?.Remove();
            Catch(toy, ring);
        }
        else if (!_ringObjList.Exists(static other => other.Get<RingItem>() is { needCheck: true } or { IsAtRest: false }))
            CheckFail();
    }

    private void OnLanded(RingToy toy, Node ring)
    {
        Land(ring);
        Catch(toy, ring);
    }

    private void Land(Node ring)
    {
        _ringsInTheAir--;
        ring.Get<RingShades>()?.Remove();
    }

    private void Catch(RingToy toy, Node ring)
    {
        _rules.Hit(toy.Place);
        if (Rings.RingLead)
            CompleteRingLead();
        RingSounds.PlayHit(_rules.HitsInARow);
        _lamps.Run();
        toy.Hop();
        _toys.LetGo(toy, ring);
        if (_rules.RingsLeft == 0)
            RingMessages.CheckFail.Send(false);
    }

    private void CheckFail()
    {
        if (_rules.RingsLeft <= 0 && !_rules.IsBoardEmpty && _ringsInTheAir == 0 && GameControl.I.GameState != GameState.GameWin)
            itemCanCreate = false;
    }

    // Puts the next ring into the hand, even if the last one is still flying.
    private void TakeNext()
    {
        var spare = Math.Max(0, _rules.RingsLeft - 1);
        var from = _pole.Top;
        _pole.Show(spare, _ringCounter + 1);
        _lamps.IsGolden = IsLastRing;
        if (_rules.RingsLeft > 0)
            _hand.Take(IsLastRing ? RingColors.Gold : RingColors.Of(_ringCounter), from);
        else
            _hand.Node.Active = false;
    }

    private void RestTutorial()
    {
        leadObj = null;
        tipInterval = tipIntervalMax;
        RingMessages.HideHand.Send();
    }
}
