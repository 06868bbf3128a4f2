namespace Diorama.Tools;

// 0 megabytes: the driver doesn't report them. The alignment is that of offsets in a uniform buffer.
public sealed record GraphicsLimits(
    string Name, string Vendor, string Version, string ShaderVersion, int MemoryMegabytes,
    int TextureSize, int CubemapSize, int VolumeSize, int TextureLayers, int RenderTargets, int Samples, int BufferAlignment);
