/*
 * Switches between the album's pages, which open as separate windows above this one's tabs. The
 * toggles feed Turn, which records the page, moves the plate and opens the matching window.
 * Messages can close the pages and later reopen the one in currentPage, which stays set in
 * between.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

// Each page is a window of its own. The one for buildings is still closed.
public sealed class CollectAlbumUI : BaseUI
{
    private const float SlideTime = 0.18f;

    private UiNode _plate = null!;

    public AlbumPage currentPage { get; private set; }

    public static CollectAlbumUI Open() => Show<CollectAlbumUI>([]);

    public override void InitializeComponent() => _plate = Get("Plate");

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter { IsOfPage = true });
        Listen(AlbumMessages.PageClosed, CloseAlbums);
        Listen(AlbumMessages.PageOpened, OpenAlbum);
        Get<Toggle>("ToggleCard").AddChange(OnCardToggle);
        Get<Toggle>("ToggleBg").AddChange(OnBgToggle);
        Get<Toggle>("ToggleBuild").AddChange(OnBuildToggle);
        // Called directly so that the card page opens with the window, without waiting for a
        // toggle to change.
        OnCardToggle(true, Get<Toggle>("ToggleCard"));
    }

    public override void Dispose()
    {
        // The pages were opened through Windows, so they are closed there too, whichever of them
        // is showing.
        CloseAlbums();
        base.Dispose();
    }

    public void OnCardToggle(bool isOn, Toggle toggle) => Turn(AlbumPage.Card, isOn, toggle);

    public void OnBgToggle(bool isOn, Toggle toggle) => Turn(AlbumPage.Bg, isOn, toggle);

    public void OnBuildToggle(bool isOn, Toggle toggle) => Turn(AlbumPage.Build, isOn, toggle);

    private static void CloseAlbums()
    {
        Windows.Close<CardAlbumUI>();
        Windows.Close<BgAlbumUI>();
    }

    /// <summary>
    /// Changing from cards to backgrounds brings two calls, one off and one on. An "off" closes
    /// just its own page and leaves currentPage alone, so the two may come in either order.
    /// </summary>
    private void Turn(AlbumPage page, bool isOn, Toggle toggle)
    {
        if (isOn)
        {
            currentPage = page;
            sceneObject.State("Page")!.Page = $"{page}";
            _plate.MoveSpot(_plate.Spot with { X = toggle.Spot.X }, SlideTime).With(Ease.OutQuad);
            OpenAlbum();
        }
        else if (page == AlbumPage.Card)
        {
            Windows.Close<CardAlbumUI>();
        }
        else if (page == AlbumPage.Bg)
        {
            Windows.Close<BgAlbumUI>();
        }
    }

    /// <summary>
    /// The Build page matches neither branch, so choosing it moves the plate and sets the state but
    /// opens no window.
    /// </summary>
    private void OpenAlbum()
    {
        if (currentPage == AlbumPage.Card)
            Windows.Show<CardAlbumUI>();
        else if (currentPage == AlbumPage.Bg)
            Windows.Show<BgAlbumUI>();
    }
}
