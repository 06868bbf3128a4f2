/*
 * Runs the screen of a ring level in play. InitializeComponent fetches the labels and builds the
 * countdown and the wanted list, OnInitialized connects them to level and ring messages, and
 * OpenLater starts the first round. Begin sets up a round, both the first and one after a restart.
 * Costs and catches then arrive as messages, which refresh the number of rings left or send toys
 * to their counters.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class RingPlayUI : BaseUI
{
    private const float WidthOfWanted = 1000;
    private const float SmallSize = 0.35f;

    private WantedObjects _wanted = null!;
    private Countdown _countdown = null!;
    private Label _rings = null!;
    private UiNode _hand = null!, _words = null!;

    public RingPlayUI() => UINode = EUINode.UIMain;

    public override void InitializeComponent()
    {
        (_rings, _hand, _words) = (Get<Label>("TxtRings"), Get("LeadIcon_1"), Get("LeadIcon_2"));
        _countdown = sceneObject.Add(new Countdown(this));
        _wanted = new WantedObjects(Get("PnlTarget"), Get("TargetItem"), WidthOfWanted, groupSize: 1);
    }

    public override void OnInitialized()
    {
        Get<Button>("BtnPause").AddClick(Pause);
        Listen(LevelMessages.Restarted, Begin);
        // The delegate binds to the _wanted that exists now, so InitializeComponent has to run
        // first.
        Listen(LevelMessages.ShowCleared, _wanted.Count);
        Listen(RingMessages.Cost, ShowRings);
        Listen(RingMessages.Caught, Collect);
        Listen(RingMessages.ShowHand, ShowHand);
        Listen(RingMessages.HideHand, () => _hand.Active = false);
        Listen(RingMessages.HideWords, () => _words.Active = false);
    }

    public override void OpenLater()
    {
        Begin();
        HomeMessages.Loaded.Send();
    }

    public override void CloseBefore()
    {
        // _wanted is null until InitializeComponent has run, so a window closed earlier has
        // nothing to clear.
        if (IsBound)
            _wanted.Clear();
        base.CloseBefore();
    }

    public void CoverHeader(bool cover) // time and pause button make room for something else
    {
        if (IsBound)
            Get("Header").Active = !cover;
    }

    private static void Pause()
    {
        if (GameControl.I.GameState == GameState.Gaming)
            ViewQueneManager.Instance.Show<GameSettingUI>();
    }

    private void Begin()
    {
        GameControl.I.Run.Rules.Clock.IsRunning = true;
        _countdown.Begin();
        _wanted.Build();
        Get<Label>("TxtPrize").Text = $"{Rings.GetRingLevelConfig().coinRange[0]}";
        ShowRings();
    }

    private void ShowRings()
    {
        // Without a RingManager the interpolation gives an empty text.
        _rings.Text = $"{RingManager.Instance?.Rules.RingsLeft}";
        _rings.Pop();
    }

    private void ShowHand()
    {
        _hand.Active = true;
        _words.Active = Rings.RingLead;
        sceneObject.Transition("lead")!.Play();
        RingManager.Instance?.SetLeadObj(_hand);
    }

    // Sends a toy and its ring to their counter.
    private void Collect(RingCatch caught)
    {
        // A catch whose kind has no wanted counter stays where it is.
        if (_wanted.Find(caught.Kind) is not { } number || GameHelper.GetMainCamera() is not { } camera)
            return;
        var place = UiRoot.ToScreen(number.Position);
        // The goal lies at the counter's place on the screen, but at 0.8 of the toy's depth: a toy
        // at depth 10 ends at 8.
        var goal = camera.ToWorld(new Vector3(place, camera.ToScreen(caught.Toy.Position).Z * 0.8f));
        // Both get the same goal and duration, so the ring stays with its toy.
        foreach (var node in (Node[])[caught.Toy, caught.Ring])
        {
            node.Move(goal, RingToys.FlightTime).With(Ease.InCubic);
            node.Scale(node.LocalScale * SmallSize, RingToys.FlightTime).With(Ease.InQuad);
        }
    }
}
