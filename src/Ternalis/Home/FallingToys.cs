/*
 * Drops three toys, one after another, onto the heap of the home screen as soon as the component
 * is added. OnAdded loads each model and pauses between drops, while Drop animates a copy of the
 * toy node, destroys it at the bottom and makes the heap hop. The level number alone picks the
 * models, so a level shows the same three each time.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class FallingToys(UiNode toy, UiNode heap, int level) : Component
{
    private const float Pause = 0.16f;
    private const float FallTime = 0.6f;
    private const float Height = 1250;
    private const float Depth = -200;
    private const float HopTime = 0.08f;
    private const float HopHeight = 1.05f;

    private static readonly float[] Columns = [-150, 130, -20];

    private static readonly string[] Kinds =
        ["food_1", "vehicle_1", "toy_2", "animal_1", "food_8", "space_1", "music_1", "sport_2", "garden_1", "toy_1", "sea_1", "food_9", "clothes_3", "kitchen_2", "toy_4"];

    protected override void OnAdded() => Routine.Run(async stop =>
    {
        for (var i = 0; i < Columns.Length; i++)
        {
            // Level 4 takes kinds 12, 13 and 14, and level 5 wraps around to 0, 1 and 2.
            var kind = await Assets.Load<Template>($"prefabs/{Kinds[(level * Columns.Length + i) % Kinds.Length]}");
            Drop(kind, Columns[i]);
            await Wait.Seconds(Pause, stop: stop);
        }
    }, this);

    private void Drop(Template? kind, float column)
    {
        var falling = (UiNode)toy.Duplicate();
        falling.First<ModelBox>()!.Show(kind);
        falling.Spot = new Vector2(column, Height);
        falling.TurnBy(new Vector3(0, 0, -column), FallTime).With(Ease.Linear);
        falling.MoveSpot(new Vector2(column, Depth), FallTime).With(Ease.InQuad).Then(() =>
        {
            falling.Destroy();
            heap.ScaleAxis(1, HopHeight, HopTime).Repeat(2, Loop.Swing);
        });
    }
}
