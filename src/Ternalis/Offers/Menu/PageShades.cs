using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Dims the pages beside the current one and brightens them as they move into view.</summary>
internal sealed class PageShades(GiftMenuUI menu, IReadOnlyList<UiNode> pages, Picture sides) : Component
{
    protected override void OnFrame(float delta)
    {
        sides.IsMask = View.WindowSize.X > View.Width; // softens the pages' edges
        var inView = ((ScrollBox)Node).Scrolled.X * (pages.Count - 1);
        for (var i = 0; i < pages.Count; i++)
        {
            var shade = pages[i].Named<UiNode>("Shade")!;
            shade.Opacity = Math.Min(1, MathF.Abs(i - inView));
            shade.Active = shade.Opacity > 0;
            // Hide them where they would be cut off beside the view, and while the menu shrinks to close.
            pages[i].Opacity = sides.IsMask || menu.IsClosing ? 1 - shade.Opacity : 1;
            pages[i].Touchable = pages[i].Opacity > 0;
        }
    }
}
