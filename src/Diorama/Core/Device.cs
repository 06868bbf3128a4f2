#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama;

public static class Device
{
    public static string Language { get; } = default!;
    public static string Region { get; } = default!;
    public static string OsText { get; } = default!;
    public static string Clipboard { get; set; } = default!;
    public static bool OpenUrl(string url) => throw new NotImplementedException();
}
