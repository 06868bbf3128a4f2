#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Drawing;

public static class Lighting
{
    public static LightSet World { get; } = default!;
    public static LightSet Ui { get; } = default!;
}
