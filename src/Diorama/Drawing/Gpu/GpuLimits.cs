/*
 * Asks the driver once per call of Read for its names and limits and packs them into a
 * GraphicsLimits. It needs a current context.
 */
using System.Runtime.InteropServices;
using Diorama.Tools;

namespace Diorama.Drawing.Gpu;

internal static unsafe class GpuLimits
{
    private const uint Vendor = 0x1F00, Version = 0x1F02, ShaderVersion = 0x8B8C;
    private const uint TextureSize = 0xD33, CubemapSize = 0x851C, VolumeSize = 0x8073, TextureLayers = 0x88FF, RenderTargets = 0x8824, Samples = 0x8D57, BufferAlignment = 0x8A34;

    // In kilobytes. Drivers that don't know this query leave the value unchanged.
    private const uint Memory = 0x9048;

    /// <summary>
    /// Memory arrives in kilobytes and leaves in megabytes: 8388608 / 1024 = 8192.
    /// </summary>
    public static GraphicsLimits Read() => new(
        Text(Gl.RendererName), Text(Vendor), Text(Version), Text(ShaderVersion), Number(Memory) / 1024,
        Number(TextureSize), Number(CubemapSize), Number(VolumeSize), Number(TextureLayers), Number(RenderTargets), Number(Samples), Number(BufferAlignment));

    private static string Text(uint name) => Marshal.PtrToStringUTF8((nint)Gl.GetString(name)) ?? "";

    /// <summary>
    /// Has room for one integer, so only single-valued names may be passed.
    /// </summary>
    private static int Number(uint name)
    {
        // Stays 0 if the driver doesn't know the name.
        var number = 0;
        Gl.GetIntegerv(name, &number);
        return number;
    }
}
