#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama;

public readonly record struct Rgba(float R, float G, float B, float A = 1)
{
    public static Rgba Hex(string text) => throw new NotImplementedException();
    public Rgba Fade(float alpha) => throw new NotImplementedException();
}
