namespace Diorama.Ui;

public static class Fonts
{
    /// <summary>Chooses the fonts of all texts: the main one, then those that are asked for characters it lacks.</summary>
    public static void Use(params string[] paths) => Session.Current.Ui.Fonts.Use(paths);
}
