/*
 * Switches a node on and off as a red dot, when the base class calls for it.
 */
using Brevonet;
using Diorama.Scenes;

namespace GFCode;

public sealed class RedDotItem : RedDotItemBase
{
    public Node? redDotObj { get; init; }

    public IReadOnlyList<RedDotType> redDots { get; init; } = [];

    protected override void SaveRedDotTyoes()
    {
        // An empty list leaves redDotTypes as it was.
        if (redDots.Count > 0)
            redDotTypes = [.. redDots.Select(type => (int)type)];
    }

    protected override void RefreshRedDot(bool isShown)
    {
        if (redDotObj is not null)
            redDotObj.Active = isShown;
    }
}
