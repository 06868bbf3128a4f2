using System.Runtime.InteropServices;

namespace Diorama.Drawing.Flat;

/// <summary>Four 16-bit floats, to send less data to the GPU.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly struct Half4(float a, float b, float c, float d)
{
    private readonly Half _a = (Half)a, _b = (Half)b, _c = (Half)c, _d = (Half)d;
}
