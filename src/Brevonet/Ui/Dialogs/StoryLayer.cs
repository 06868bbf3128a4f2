using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>The layer above all windows. It holds the loading cover and, above that, the dialog box.</summary>
internal static class StoryLayer
{
    private const EUINode Layer = EUINode.UIStory;

    public static UiNode Root => UIModule.GetUINode(Layer);

    public static UiNode AddQuestion() => Create("ui/brevonet/confirmui");

    public static UiNode AddCover()
    {
        var cover = Create("ui/brevonet/loadingui");
        cover.Index = 0; // behind an open question, so that it can still be answered
        return cover;
    }

    private static UiNode Create(string layout) =>
        (UiNode)(Assets.Now<Template>(layout) ?? throw new BrevonetException($"The layout '{layout}' is missing.")).Create(Root);
}
