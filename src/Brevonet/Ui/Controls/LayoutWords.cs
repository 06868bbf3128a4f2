using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>The layout elements that the framework adds.</summary>
internal static class LayoutWords
{
    public static void Teach()
    {
        Markup.Attribute("key", static (node, key) => UILangText.Of(node).Key = key);
        Markup.Attribute("gfkey", static (node, key) => node.Add(new GFUILangText { Key = key }));
        Markup.Attribute("imagekey", static (node, key) => node.Add(new MLangImage { Key = key }));
        Markup.Element("video", static (node, attributes) => node.Add(new UIVideoBtn { VideoId = (int)attributes.Number("id") }));
        Markup.Element("gvideo", static (node, attributes) => node.Add(new GVideoButton { VideoId = (int)attributes.Number("id") }));
        Markup.Element("buttonscale", static (node, attributes) => node.Add(new ButtonScale
        {
            tweenTarget = attributes.Node("target"),
            showHover = attributes.Number("hover", 1) != 1,
            hoverScale = new Vector3(attributes.Number("hover", 1)),
            pressedScale = new Vector3(attributes.Number("pressed", 0.8f)),
            IsRepeating = attributes.Flag("repeats"),
        }));
        Markup.Element("longpress", static (node, attributes) =>
        {
            var press = attributes.Flag("clicks", true) ? new LongPressOrClickEventTrigger() : new LongPressEventTrigger();
            press.durationThreshold = attributes.Number("time", 0.7f);
            node.Add(press);
        });
        Markup.Element("videogate", static (node, _) => node.Add(new VyrVideoBtn()));
        Markup.Element("iap", static (node, attributes) => node.Add(new IAPButton
        {
            GameKey = attributes.Text("key"),
            PriceText = attributes.Node("price") as Label,
            DefaultPrice = attributes.Text("default"),
        }));
        Markup.Element("clickthrough", static (node, _) => node.Add(new ClickThroughUI_Origin()));
        Markup.Element("flippanel", static (node, attributes) => node.Add(new FlipPanel
        {
            Left = attributes.Node("left") as UiNode,
            Right = attributes.Node("right") as UiNode,
            Bar = attributes.Node("bar") as UiNode,
            Item = attributes.Node("item") as UiNode,
            Group = attributes.Node("group") as UiNode,
        }));
        Markup.Element("gradient", static (node, attributes) => node.Add(new TextVerticalGradientTwoColor
        {
            topColor = attributes.Color("top", new(1, 1, 1)),
            bottomColor = attributes.Color("bottom", new(0, 0, 0)),
            center = attributes.Number("center", 0.5f),
        }));
        Markup.Element("notch", static (node, attributes) =>
            node.Add(new AdaptiveBangs { IsNeedAdaptiveBangs = attributes.Flag("moves"), IsDoubleEnded = attributes.Flag("both") }));
        TeachMotions();
        TeachWorld();
    }

    // Elements for 3D nodes.
    private static void TeachWorld()
    {
        Markup.Element("modelvideo", static (node, attributes) => node.Add(new ModelVideoBtn { VideoId = (int)attributes.Number("id") }));
        Markup.Element("modelclick", static (node, attributes) => node.Add(new ModelClick { needCheck = !attributes.Flag("throughui") }));
        Markup.Element("modeloutlet", static (node, attributes) => node.Add(new ModelOutlet
        {
            OutletInfos = [.. attributes.Text("nodes").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name => new ModelOutletInfo(name, node.Named<Node>(name)!))],
        }));
        Markup.Element("cameraadjust", static (node, attributes) =>
            node.Add(new CameraAdjust { ManualWidth = (int)attributes.Number("width", 720), ManualHeight = (int)attributes.Number("height", 1280) }));
        Markup.Element("cameracontrol", static (node, attributes) =>
            node.Add(new CameraControl { DesignSize = new Vector2(attributes.Number("width", CanvasAdaptive.Reference.X), attributes.Number("height", CanvasAdaptive.Reference.Y)) }));
        Markup.Element("screenfitcamera", static (node, attributes) => node.Add(new ScreenFitCamera { DesignWidth = attributes.Number("width", 7.2f) }));
    }

    private static void TeachMotions()
    {
        Markup.Element("cyclefade", static (node, _) => node.Add(new CycleFade()));
        Markup.Element("cyclescale", static (node, attributes) =>
            node.Add(new CycleScale { targetScale = attributes.Number("to", 1.2f), scaleTime = attributes.Number("time", 0.5f) }));
        Markup.Element("boxrotate", static (node, attributes) => node.Add(new BoxRotate { GrowsTo = attributes.Number("to", 1) }));
        Markup.Element("autorotation", static (node, attributes) => node.Add(new AutoRotation { EulerAngleSpeed = attributes.Vector("speed") }));
        Markup.Element("modelrotate", static (node, attributes) => node.Add(new ModelRotate { speed = attributes.Number("speed", 50) }));
        Markup.Element("delaytodestroy", static (node, attributes) => node.Add(new DelayToDestroy { DelayTime = attributes.Number("time", 3) }));
        Markup.Element("effectscale", static (node, _) => node.Add(new EffectScaleMono()));
        Markup.Element("scrolledge", static (node, attributes) =>
        {
            if (attributes.Node("of") is ScrollBox list)
                node.Add(new ScrollEdge(list));
        });
        Markup.Element("domovebetween", static (node, attributes) =>
        {
            if (attributes.Node("from") is UiNode from && attributes.Node("to") is UiNode to)
                node.Add(new DoMoveBetween { pos_1 = from, pos_2 = to, time = attributes.Number("time", 1) });
        });
    }
}
