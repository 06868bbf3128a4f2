using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>
/// Lets pages beside the one in view lie in the shade. They come out of it as they move in. Where the window goes on beside the view, which would cut
/// them off in mid-air, they aren't seen at all before.
/// </summary>
/// <param name="sides">Hides their edges softly where the window goes on beside the view.</param>
internal sealed class PageShades(IReadOnlyList<UiNode> pages, Picture sides) : Component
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
            pages[i].Opacity = sides.IsMask ? 1 - shade.Opacity : 1;
            pages[i].Touchable = pages[i].Opacity > 0;
        }
    }
}
