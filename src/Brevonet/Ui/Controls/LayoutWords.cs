using Diorama.Scenes;

namespace Brevonet;

/// <summary>What the framework adds to the language of layout files.</summary>
internal static class LayoutWords
{
    public static void Teach()
    {
        Markup.Attribute("key", static (node, key) => UILangText.Of(node).Key = key);
        Markup.Attribute("gfkey", static (node, key) => node.Add(new GFUILangText { Key = key }));
        Markup.Attribute("imagekey", static (node, key) => node.Add(new MLangImage { Key = key }));
        Markup.Element("video", static (node, attributes) => node.Add(new UIVideoBtn { VideoId = (int)attributes.Number("id") }));
    }
}
