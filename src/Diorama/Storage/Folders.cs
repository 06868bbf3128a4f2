namespace Diorama.Storage;

/// <summary>Full paths. Only <see cref="User"/> and <see cref="Temp"/> are writable.</summary>
public static class Folders
{
    public static string User => Session.Current.Storage.User;
    public static string Content => Session.Current.Storage.Content;
    public static string Temp => Session.Current.Storage.Temp;
}
