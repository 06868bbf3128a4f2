/*
 * Registers two extra layout elements, "presses" and "reddot", each as a callback that reads
 * attributes and adds one component to the node being built. MineGameMain runs it while being
 * added, before the modules start.
 */
using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;
using GFCode;

namespace Ternalis;

// The game's own elements for layout files.
internal static class GameWords
{
    public static void Teach()
    {
        Markup.Element("presses", static (node, attributes) =>
        {
            // The node's type picks the press component: a UiNode gets ButtonExtension, any other
            // node Click2DExtension.
            PressCounter presses = node is UiNode ? new ButtonExtension() : new Click2DExtension();
            presses.pressDurationTime = attributes.Number("time", 1);
            presses.doubleClickIntervalTime = attributes.Number("double", 0.5f);
            presses.responseOnceByPress = attributes.Flag("once");
            node.Add(presses);
        });
        Markup.Element("reddot", static (node, attributes) => node.Add(new RedDotItem
        {
            redDotObj = attributes.Node("dot"),
            redDots = [.. attributes.Text("types").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<RedDotType>)],
        }));
    }
}
