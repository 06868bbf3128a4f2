namespace Diorama.Ui;

public static class Fonts
{
    /// <summary>Sets the fonts for all texts: the main font, followed by fallbacks for missing characters.</summary>
    public static void Use(params string[] paths) => Session.Current.Ui.Fonts.Use(paths);
}
