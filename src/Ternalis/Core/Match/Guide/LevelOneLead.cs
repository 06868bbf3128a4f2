using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Leads a new player through the first three taps: a hand points at an object, and no other can be picked. Lives on the play screen.</summary>
public sealed class LevelOneLead : Component
{
    private const string GuidedKind = "food_1";
    private const int Steps = 3;

    private UiNode? _hand;

    /// <param name="container">Holds the objects of the board.</param>
    /// <param name="mask">Lay over the board until now.</param>
    public void Init(Node container, Camera camera, UiNode mask)
    {
        mask.Active = false;
        _hand?.Destroy();
        _hand = null;
        var items = container.All<Item>();
        Item[] guided = [.. items.Where(item => item.Kind == GuidedKind).Take(Steps)];
        if (Models.Get<GameModel>().CurLevel != 1 || guided.Length < Steps)
        {
            Remove();
            return;
        }

        foreach (var item in items)
            item.Node.Layer = Consts.LAYER_Backing;
        _hand = CreateHand();
        Point(camera, guided, 0, () =>
        {
            foreach (var item in items.Except(guided))
                item.Node.Layer = Consts.LAYER_ITEMS;
            Remove();
        });
    }

    protected override void OnRemoved() => _hand?.Destroy();

    private UiNode CreateHand()
    {
        var template = (UiNode)Node.Find("hand")!;
        var hand = (UiNode)template.Duplicate();
        hand.Add(new LeadHandClick());
        return hand;
    }

    /// <summary>Shows the hand at one object, then at the next when the first has gone to the row.</summary>
    private void Point(Camera camera, Item[] guided, int step, Action done)
    {
        if (step == guided.Length)
        {
            done();
            return;
        }
        var item = guided[step];
        item.Node.Layer = Consts.LAYER_ITEMS;
        item.SelectAction = () => Point(camera, guided, step + 1, done);
        var screen = camera.ToScreen(item.Node.Position);
        _hand!.Position = UiRoot.ToWorld(new Vector2(screen.X, screen.Y));
    }
}
