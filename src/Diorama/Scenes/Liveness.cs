#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Scenes;

public static class Liveness
{
    public static T? OrNull<T>(this T? item) where T : class, IAlive => throw new NotImplementedException();
}
