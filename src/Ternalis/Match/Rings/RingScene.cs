/*
 * Builds the node tree of a ring level and requests its models ahead of time. RingManager later
 * finds these nodes by name or by component, so Build must have run before that component is
 * added. Names and components here have to match its lookups.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

internal static class RingScene
{
    private static readonly Vector3 Hand = new(0, 3.5f, -18); // start of every throw

    public static void ReadAhead() // while the player is looking at the prize
    {
        // The callbacks are empty because only the loading matters here; Build fetches what it
        // needs itself.
        foreach (var model in Assets.List("models/rings"))
            Assets.Load<Model>(model, static _ => { });
        foreach (var toy in Rings.GetRingLevelConfig().unlockedItems)
            Assets.Load<Template>($"prefabs/{toy}", static _ => { });
    }

    public static void Build(Node scene)
    {
        new Node("Main Camera", scene) { Tag = Consts.Tag_MainCamera }.Add(new RingCamera());
        var booth = Assets.Now<Template>("prefabs/rings/booth")!.Create(scene);
        booth.Find("Board")!.Add(new RingLamps());
        booth.Find("Pole")!.Add(new RingPole());
        // RingManager copies this node's position as the start of its rings, so it has to match
        // the point given to RingHand.
        new Node("line", scene) { Position = Hand }.Add(new RingTrail());
        var hand = NewRing("hand", scene);
        // Its shadow would look like a stain on the counter.
        hand.Get<Figure>()!.CastsShadow = false;
        hand.Add(new RingHand(Hand));
        // Stays inactive as the template that RingManager duplicates for each throw.
        NewRing("RingObj", scene).Active = false;
        var mark = new Node("TargetObj", scene) { Active = false };
        mark.Add(new Figure { Model = Assets.Now<Model>("models/rings/mark"), Material = Assets.Now<Material>("materials/mark"), CastsShadow = false });
        mark.Add(new RingMark());
        _ = new Node("toys", scene);
        _ = new Node("ringContent", scene);
    }

    private static Node NewRing(string name, Node scene)
    {
        var ring = Assets.Now<Template>("prefabs/rings/ring")!.Create(scene);
        ring.Name = name;
        return ring;
    }
}
