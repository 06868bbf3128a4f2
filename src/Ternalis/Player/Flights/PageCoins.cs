using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI;

// The coin counter of a page. It makes room for that of a window above, and returns as fast as that one disappears.
public sealed class PageCoins : Component
{
    private static readonly PerSession<List<UiNode>> Above = new(() => []);

    internal static void Cover(UiNode counter) => Above.Value.Add(counter);

    protected override void OnAdded() => Show();

    protected override void OnLateFrame(float delta) => Show();

    private void Show()
    {
        Above.Value.RemoveAll(static counter => !counter.IsAlive);
        var covered = 0f;
        foreach (var counter in Above.Value)
            covered = Math.Max(covered, OpacityOf(counter));
        ((UiNode)Node).Opacity = 1 - covered;
    }

    private static float OpacityOf(UiNode counter)
    {
        var opacity = 1f;
        for (var node = counter; node is not null; node = node.Parent as UiNode)
            opacity *= node.Opacity;
        return opacity;
    }
}
