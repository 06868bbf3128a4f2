#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama;

public sealed class Rng(ulong seed)
{
    public static Rng Game { get; } = default!;
    public int Next(int min, int end) => throw new NotImplementedException();
    public float Next(float min, float max) => throw new NotImplementedException();
    public T Pick<T>(IReadOnlyList<T> items) => throw new NotImplementedException();
    public void Shuffle<T>(IList<T> items) { }
}
