namespace Diorama.Tools;

/// <summary>The GPU and its limits.</summary>
/// <param name="MemoryMegabytes">0 if the driver doesn't report it.</param>
/// <param name="BufferAlignment">Required alignment of offsets in a uniform buffer.</param>
public sealed record GraphicsLimits(
    string Name, string Vendor, string Version, string ShaderVersion, int MemoryMegabytes,
    int TextureSize, int CubemapSize, int VolumeSize, int TextureLayers, int RenderTargets, int Samples, int BufferAlignment);
