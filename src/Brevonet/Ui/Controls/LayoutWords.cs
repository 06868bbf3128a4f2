using Diorama.Scenes;

namespace Brevonet;

/// <summary>What the framework adds to the language of layout files.</summary>
internal static class LayoutWords
{
    public static void Teach()
    {
        Markup.Attribute("key", static (node, key) => node.Add(new UILangText { Key = key }));
        Markup.Element("video", static (node, attributes) => node.Add(new UIVideoBtn { VideoId = (int)attributes.Number("id") }));
    }
}
