namespace Diorama.Tools;

/// <summary>Who draws, and how much of everything is possible.</summary>
/// <param name="MemoryMegabytes">0 when the driver doesn't tell.</param>
/// <param name="BufferAlignment">What the offset of a part of a uniform buffer has to be a multiple of.</param>
public sealed record GraphicsLimits(
    string Name, string Vendor, string Version, string ShaderVersion, int MemoryMegabytes,
    int TextureSize, int CubemapSize, int VolumeSize, int TextureLayers, int RenderTargets, int Samples, int BufferAlignment);
