using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI;

// The coin counter of a page. It fades out while a window above has its own CoinCounter.
public sealed class PageCoins : Component
{
    private const float FadeTime = 0.12f;

    private static readonly PerSession<HashSet<CoinCounter>> Above = new(() => []);
    private static readonly PerSession<List<PageCoins>> All = new(() => []);

    internal static void Cover(CoinCounter counter)
    {
        Above.Value.Add(counter);
        All.Value.ForEach(static page => page.Show());
    }

    internal static void Uncover(CoinCounter counter)
    {
        Above.Value.Remove(counter);
        All.Value.ForEach(static page => page.Show());
    }

    protected override void OnAdded() => All.Value.Add(this);

    protected override void OnRemoved() => All.Value.Remove(this);

    private void Show() => ((UiNode)Node).Fade(Above.Value.Count > 0 ? 0 : 1, FadeTime);
}
