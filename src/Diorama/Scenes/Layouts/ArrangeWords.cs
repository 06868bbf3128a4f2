/*
 * Translates layout attributes into the Arrange of a node. Every change goes to the node's
 * ChildHome if that is a UiNode, otherwise to the node itself, and starts from a plain column when
 * nothing is arranged yet.
 */
using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>The attributes that arrange children. On a scroll box they apply to its content.</summary>
internal static class ArrangeWords
{
    public static void SetFlow(UiNode node, Flow? flow)
    {
        if (flow is { } given)
            Change(node, arrange => arrange with { Flow = given });
        else
            Home(node).Arrange = null;
    }

    public static void SetColumns(UiNode node, float columns) =>
        Change(node, arrange => arrange with { Columns = (int)columns, Flow = columns > 1 ? Flow.Grid : arrange.Flow });

    public static void SetAxis(ScrollBox box, string axis)
    {
        // "-x" also contains 'x', so it moves along x and starts from the right.
        box.MovesX = axis.Contains('x');
        box.MovesY = axis.Contains('y');
        box.FromRight = axis == "-x";
        box.FromBottom = axis == "-y";
        // Moving both ways drops the arrangement; otherwise more than one column keeps the grid.
        if (axis == "xy")
            box.Content.Arrange = null;
        else
            Change(box, arrange => arrange with { Flow = arrange.Columns > 1 ? Flow.Grid : box.MovesX ? Flow.Row : Flow.Column });
    }

    public static void Change(UiNode node, Func<Arrange, Arrange> change)
    {
        var home = Home(node);
        home.Arrange = change(home.Arrange ?? new Arrange(Flow.Column));
    }

    private static UiNode Home(UiNode node) => node.ChildHome as UiNode ?? node;
}
