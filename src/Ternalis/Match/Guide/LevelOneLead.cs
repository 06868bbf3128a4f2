/*
 * Leads the player through three toys of one kind by moving toys between two layers. At the start
 * all go to the backing layer, where WrongPicks answers touches; ShowNext then releases the toy at
 * the head of the queue, and its selectAction releases the next. The hand follows that head each
 * frame. After the last toy the others are released and the component removes itself.
 */
using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI;

namespace Ternalis;

/// <summary>Teaches a new player the first taps: a hand points at a toy, and only this one can be picked.</summary>
public sealed class LevelOneLead : Component
{
    private const string GuidedKind = "food_1";
    private const int Steps = 3;

    private readonly Queue<Item> _guided = [];
    private Item[] _others = [];
    private Node _container = null!;
    private Camera _camera = null!;
    private UiNode? _hand;
    private WrongPicks? _wrong;

    public void Init(Node container, Camera camera, UiNode mask)
    {
        mask.Active = false;
        (_container, _camera) = (container, camera);
        onGameRestart([]);
    }

    public Vector3 CalWorldPositionToLocalRect(UiNode rect, Vector3 point)
    {
        var screen = _camera.ToScreen(point);
        return new Vector3(rect.FromScreen(new Vector2(screen.X, screen.Y)), 0);
    }

    public void onGameRestart(object[] args)
    {
        _guided.Clear();
        var items = _container.All<Item>();
        foreach (var item in items.Where(item => item.myName == GuidedKind).Take(Steps))
            _guided.Enqueue(item);
        // Gives up before any layer is changed, so the toys stay pickable on other levels or with
        // fewer than three guided toys.
        if (Player.CurLevel != 1 || _guided.Count < Steps)
        {
            Remove();
            return;
        }

        _others = [.. items.Except(_guided)];
        foreach (var item in items)
            item.Node.Layer = Consts.LAYER_Backing; // can't be picked
        // A restart of the lesson keeps the existing hand and picker instead of adding second
        // ones.
        _hand ??= CreateHand();
        _wrong ??= Node.Add(new WrongPicks(_camera, Refuse));
        ShowNext();
        PlaceHand(); // this frame already shows it
    }

    // The toy may still roll a little.
    protected override void OnLateFrame(float delta) => PlaceHand();

    protected override void OnRemoved()
    {
        _wrong?.Remove();
        _hand?.Destroy();
    }

    private void Refuse(Item item)
    {
        Sounds.Play(AudioParams.AUDIO_ITEM_ERROR);
        item.Wiggle();
        _hand?.Pop();
    }

    private UiNode CreateHand()
    {
        var hand = (UiNode)Node.Find("hand")!.Duplicate();
        hand.Add(new LeadHandClick());
        return hand;
    }

    private void PlaceHand()
    {
        // The head of the queue may have been destroyed, in which case the hand stays where it is.
        if (_hand is null || !_guided.TryPeek(out var item) || !item.IsAlive)
            return;
        // Goes from the scene to the screen, then into the parent's local space, and from there to
        // the UI position.
        _hand.Position = _hand.Parent is UiNode screen ? screen.ToWorld(CalWorldPositionToLocalRect(screen, item.Node.Position)) : default;
    }

    private void ShowNext()
    {
        if (!_guided.TryPeek(out var item))
        {
            // Only the others need this, because each guided toy got its layer back when its turn
            // came.
            foreach (var other in _others)
                other.Node.Layer = Consts.LAYER_ITEMS;
            Remove();
            return;
        }

        item.Node.Layer = Consts.LAYER_ITEMS;
        item.selectAction = () =>
        {
            // Dequeues first, so that ShowNext sees the following toy, or an empty queue after the
            // third.
            _guided.Dequeue();
            ShowNext();
        };
    }
}
