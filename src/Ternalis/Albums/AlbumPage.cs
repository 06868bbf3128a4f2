namespace Ternalis.UI.MainMenu;

public enum AlbumPage
{
    Card,
    Build,
    Bg,
}
