using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>
/// Dims the pages beside the current one and brightens them as they move into view. Where the window is wider than the view, they stay hidden until
/// then, because they would be cut off at its edge. They are also hidden while the window closes, because it shrinks.
/// </summary>
/// <param name="sides">Softens the pages' edges where the window is wider than the view.</param>
internal sealed class PageShades(GiftMenuUI menu, IReadOnlyList<UiNode> pages, Picture sides) : Component
{
    protected override void OnFrame(float delta)
    {
        sides.IsMask = View.WindowSize.X > View.Width;
        var inView = ((ScrollBox)Node).Scrolled.X * (pages.Count - 1);
        for (var i = 0; i < pages.Count; i++)
        {
            var shade = pages[i].Named<UiNode>("Shade")!;
            shade.Opacity = Math.Min(1, MathF.Abs(i - inView));
            shade.Active = shade.Opacity > 0;
            pages[i].Opacity = sides.IsMask || menu.IsClosing ? 1 - shade.Opacity : 1;
            pages[i].Touchable = pages[i].Opacity > 0;
        }
    }
}
