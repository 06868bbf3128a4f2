#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Storage;

public static class Folders
{
    public static string User { get; } = default!;
    public static string Content { get; } = default!;
    public static string Temp { get; } = default!;
}
