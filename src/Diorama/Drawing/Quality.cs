#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Drawing;

public static class Quality
{
    public static QualityLevel Level { get; set; } = default!;
}
