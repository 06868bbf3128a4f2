/*
 * Explains why a node can't be tapped, prints nodes as indented text and collects the texts of
 * labels. Dump and Texts walk down the tree and drop a whole branch at the first node that
 * IsVisible rejects. WhyNotTappable walks up through the parents instead and ends with the tree's
 * own hit test.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Describes the visible UI, for tests and developers.</summary>
internal static class UiInspector
{
    /// <summary>
    /// Null means that a pointer at the node's centre reaches it. The first reason found wins; the
    /// hit test comes last because it only tells which node was found, not why this one was missed.
    /// </summary>
    public static string? WhyNotTappable(UiTree tree, UiNode node)
    {
        if (!node.IsAlive)
            return $"'{node.Name}' is destroyed";
        for (Node? above = node; above != null; above = above.Parent)
        {
            if (!above.Active)
                return $"'{above.Name}' is inactive";
            if (above.IsScaledAway)
                return $"'{above.Name}' is scaled to nothing";
            if (above is UiNode { Touchable: false })
                return $"'{above.Name}' is not touchable";
        }
        if (!node.Hit)
            return $"'{node.Name}' takes no pointers";
        if (!tree.TakesInput && DrawOrder.LayerOf(node) != UiLayer.System)
            return "the interface takes no input";

        var screen = node.ToScreen(node.Rect.Center);
        // The right and top limits are already outside: in a view 800 wide, 799 passes and 800
        // doesn't.
        if (screen.X < 0 || screen.Y < 0 || screen.X >= View.Width || screen.Y >= View.Height)
            return $"'{node.Name}' is outside the view";
        var found = tree.At(screen);
        // A child that takes the pointer at the centre counts as covering the node, too.
        return found == node ? null : found == null ? $"'{node.Name}' is cut off" : $"'{PathOf(found)}' covers it";
    }

    public static string Dump(UiTree tree, Node? from)
    {
        var text = new StringBuilder();
        if (from != null)
            Dump(from, 0, text);
        else
            foreach (var layer in tree.Layers)
                if (!layer.ChildSpan.IsEmpty)
                    Dump(layer, 0, text);
        return text.ToString();
    }

    public static IReadOnlyList<string> Texts(UiTree tree)
    {
        var texts = new List<string>();
        foreach (var top in tree.Order.Branches)
            if (top.IsActiveInTree)
                CollectTexts(top, texts);
        return texts;
    }

    private static void Dump(Node node, int depth, StringBuilder text)
    {
        if (!IsVisible(node))
            return;
        text.Append(' ', depth * 2).Append(node.GetType().Name).Append(" '").Append(node.Name).Append('\'');
        if (node is UiNode element)
            text.Append(' ').Append(Place(element));
        // Escaping line breaks keeps each node on one line of the dump.
        if (TextOf(node) is { Length: > 0 } content)
            text.Append(" \"").Append(content.Replace("\n", "\\n")).Append('"');
        // States belong to the scope, so they are written only at its topmost nodes, where the
        // parent has another scope.
        if (node.Scope != null && node.Parent?.Scope != node.Scope)
            foreach (var state in node.Scope.States)
                text.Append(' ').Append(state.Name).Append('=').Append(state.Page);
        text.Append('\n');
        foreach (var child in node.ChildSpan)
            Dump(child, depth + 1, text);
    }

    private static void CollectTexts(Node node, List<string> texts)
    {
        if (!IsVisible(node))
            return;
        if (TextOf(node) is { Length: > 0 } text)
            texts.Add(text);
        // A child with its own Sort is drawn elsewhere in the order, so its texts count only where
        // it is itself one of the Branches.
        foreach (var child in node.ChildSpan)
            if (child is not UiNode { Sort: not null })
                CollectTexts(child, texts);
    }

    private static bool IsVisible(Node node) => node is { Active: true, IsScaledAway: false } and not UiNode { Opacity: 0 };

    private static string? TextOf(Node node) => (node as Label)?.Text;

    // Left, bottom, width and height in the view, in UI units.
    private static string Place(UiNode node)
    {
        var rect = node.Rect;
        var corner = node.ToScreen(new Vector2(rect.X, rect.Y)) / View.PixelsPerUnit;
        // The fixed culture keeps the minus sign the same on every machine.
        return string.Create(CultureInfo.InvariantCulture, $"{corner.X:0} {corner.Y:0} {rect.Width:0} {rect.Height:0}");
    }

    /// <summary>
    /// Leaves out the layer: a button in a panel directly on a layer gives "Panel/Button".
    /// </summary>
    private static string PathOf(Node node) => node.Parent is null or LayerRoot ? node.Name : PathOf(node.Parent) + "/" + node.Name;
}
