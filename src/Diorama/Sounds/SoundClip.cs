#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Sounds;

public sealed class SoundClip
{
    public float Length { get; } = default!;
}
