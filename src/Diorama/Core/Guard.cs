#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama;

public static class Guard
{
    public static bool Run(Action call, string? place = null) => throw new NotImplementedException();
    public static void Watch(this Task task, string? place = null) { }
}
