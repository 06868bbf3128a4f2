/*
 * Draws a branch of UI nodes on the canvas, each node before its children. The public Paint lets
 * Enter gather what the parents pass down, then recurses through the private Paint methods and
 * PaintChildren, and finally removes the clips and masks that Enter pushed. Rectangles come from
 * RectNow, which doesn't update the layout, so that must have happened before.
 */
using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Diorama.Ui;

internal readonly struct UiPainter(Canvas canvas)
{
    private static readonly Matrix4x4 ToUnits = Matrix4x4.CreateScale(LayerRoot.UnitsPerWorld);

    public void Paint(UiNode top)
    {
        if (!top.IsAlive || !top.IsActiveInTree)
            return;
        var opacity = 1f;
        var look = Look.Plain;
        var (clips, masks) = (0, 0);
        // With opacity 0 the next call draws nothing, but the code still reaches the loops below,
        // which remove what Enter had pushed before it stopped.
        if (top.Parent is { } parent && !Enter(parent, ref opacity, ref look, ref clips, ref masks))
            opacity = 0;
        Paint(top, Matrix4x4.Identity, opacity, look);
        for (; clips > 0; clips--)
            canvas.PopClip();
        for (; masks > 0; masks--)
            canvas.PopMask();
    }

    // A raised branch still has the opacity, look and clipping of its parents. False: one of them is scaled to 0.
    private bool Enter(Node node, ref float opacity, ref Look look, ref int clips, ref int masks)
    {
        // Parents go first, so clips and masks nest from the outside in, and the nearest look that
        // isn't plain wins. Opacities multiply: 0.5 inside 0.5 gives 0.25.
        if (node.Parent is { } parent && !Enter(parent, ref opacity, ref look, ref clips, ref masks))
            return false;
        if (node.IsScaledAway)
            return false;
        // A plain node has no opacity, look or clip to pass on, but its scale was checked above.
        if (node is not UiNode element)
            return true;
        opacity *= element.Opacity;
        look = element.LookNow == Look.Plain ? look : element.LookNow;
        if (element.Clip)
        {
            // The clip rectangle is in the element's own coordinates, so the canvas needs its
            // place first.
            canvas.Place(PlaceOf(element), opacity, look);
            canvas.PushClip(element.RectNow);
            clips++;
        }
        if (element is Picture { IsMask: true } mask)
        {
            PushMask(mask, PlaceOf(mask));
            masks++;
        }
        return true;
    }

    // The shift moves only the drawing, for pressed buttons and their content.
    private void Paint(UiNode node, in Matrix4x4 shift, float opacity, Look look)
    {
        opacity *= node.Opacity;
        if (opacity <= 0 || node.IsScaledAway)
            return;
        look = node.LookNow == Look.Plain ? look : node.LookNow;
        var place = PlaceOf(node) * shift;
        if (node.Squeeze != 1 || node.Sink != 0)
            PaintPressed(node, place, shift, opacity, look);
        else
            Paint(node, place, shift, opacity, look);
    }

    /// <summary>
    /// Squeezes around the node's centre: at 0.9 with the centre at x 100, an edge at 200 moves to
    /// 190. The sink follows the node's own y axis, the second row of its matrix, so a turned
    /// button sinks along its own down. Only the shift for the children contains it; the node
    /// itself is just squeezed.
    /// </summary>
    private void PaintPressed(UiNode node, in Matrix4x4 place, in Matrix4x4 shift, float opacity, Look look)
    {
        var middle = Vector3.Transform(new Vector3(node.RectNow.Center, 0), place);
        var squeeze = Matrix4x4.CreateScale(node.Squeeze, node.Squeeze, 1, middle);
        var sink = Matrix4x4.CreateTranslation(place.M21 * -node.Sink, place.M22 * -node.Sink, 0);
        Paint(node, place * squeeze, shift * squeeze * sink, opacity, look);
    }

    // The place is that of the node, the shift is for its children.
    private void Paint(UiNode node, in Matrix4x4 place, in Matrix4x4 shift, float opacity, Look look)
    {
        // OwnLook replaces the look for this node alone; the children still get the inherited one.
        canvas.Place(place, opacity, node.OwnLook == Look.Plain ? look : node.OwnLook);
        canvas.IsOutside = node.IsOutside;
        node.Paint(canvas);
        // Must be reset before the children are drawn, since the flag stays on the canvas.
        canvas.IsOutside = false;

        var children = node.ChildSpan;
        if (children.IsEmpty)
            return;
        // Clip and mask begin after the node has painted itself, so they cut only its children.
        // They are removed in reverse order.
        if (node.Clip)
            canvas.PushClip(node.RectNow);
        var mask = node as Picture is { IsMask: true } picture ? picture : null;
        if (mask != null)
            PushMask(mask, place);
        PaintChildren(children, shift, opacity, look);
        if (mask != null)
            canvas.PopMask();
        if (node.Clip)
            canvas.PopClip();
    }

    /// <summary>
    /// The shape is drawn at full opacity and with a plain look, so a faded picture masks as
    /// strongly as before. Each call needs a PopMask later.
    /// </summary>
    private void PushMask(Picture mask, in Matrix4x4 place)
    {
        canvas.BeginMask();
        canvas.Place(place, 1, Look.Plain);
        mask.PaintMask(canvas);
        canvas.EndMask();
    }

    private void PaintChildren(ReadOnlySpan<Node> children, in Matrix4x4 shift, float opacity, Look look)
    {
        foreach (var child in children)
        {
            if (!child.Active)
                continue;
            if (child is not UiNode element)
            {
                // Elements under a plain node are drawn after it, with the opacity and look
                // unchanged.
                canvas.Place(PlaceOf(child) * shift, opacity, look);
                canvas.Nodes(child);
                PaintElementsBelow(child, shift, opacity, look);
            }
            else if (element.Sort == null)
                Paint(element, shift, opacity, look);
        }
    }

    /// <summary>
    /// Passes through nested plain nodes only to find the elements below them; canvas.Nodes is
    /// called just for the topmost one. Elements with their own Sort are left out, as in
    /// PaintChildren.
    /// </summary>
    private void PaintElementsBelow(Node branch, in Matrix4x4 shift, float opacity, Look look)
    {
        foreach (var child in branch.ChildSpan)
        {
            if (!child.Active)
                continue;
            if (child is not UiNode element)
                PaintElementsBelow(child, shift, opacity, look);
            else if (element.Sort == null)
                Paint(element, shift, opacity, look);
        }
    }

    private static Matrix4x4 PlaceOf(Node node) => node.World * ToUnits;
}
