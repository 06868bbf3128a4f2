namespace Diorama.Ui;

public static class Fonts
{
    public static void Use(params string[] paths) => Session.Current.Ui.Fonts.Use(paths); // the main font, then fallbacks for missing characters
}
