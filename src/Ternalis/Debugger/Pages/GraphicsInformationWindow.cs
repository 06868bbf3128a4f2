using System.Text.RegularExpressions;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed partial class GraphicsInformationWindow : ScrollableDebuggerWindowBase
{
    private static readonly GraphicsLimits None = new("", "", "", "", 0, 0, 0, 0, 0, 0, 0, 0);

    protected override void DrawScrollableContent()
    {
        var card = Machine.Graphics ?? None;
        var version = ReadVersion(card.Version);
        var isThere = version > 0;
        BeginSection("Graphics Information");
        DrawInfoRow("Device ID", 0);
        DrawInfoRow("Device Name", card.Name);
        DrawInfoRow("Device Vendor ID", 0);
        DrawInfoRow("Device Vendor", card.Vendor);
        DrawInfoRow("Device Type", isThere ? "OpenGLCore" : "Null");
        DrawInfoRow("Device Version", card.Version);
        DrawInfoRow("Memory Size", $"{card.MemoryMegabytes} MB");
        DrawInfoRow("Multi Threaded", false);
        DrawInfoRow("Shader Level", FormatShaderModel(ShaderLevelOf(version)));
        DrawInfoRow("Global Maximum LOD", 0);
        DrawInfoRow("Global Render Pipeline", "");
        DrawInfoRow("Active Tier", "");
        DrawInfoRow("Active Color Gamut", "");
        DrawInfoRow("Preserve Frame Buffer Alpha", false);
        DrawInfoRow("NPOT Support", isThere ? "Full" : "None");
        DrawInfoRow("Max Texture Size", card.TextureSize);
        DrawInfoRow("Supported Render Target Count", card.RenderTargets);
        DrawInfoRow("Copy Texture Support", version >= 4.3f ? "Basic" : "None");
        DrawInfoRow("Uses Reversed ZBuffer", false);
        DrawInfoRow("Max Cubemap Size", card.CubemapSize);
        DrawInfoRow("Graphics UV Starts At Top", false);
        DrawInfoRow("Min Constant Buffer Offset Alignment", card.BufferAlignment > 0);

        DrawInfoRow("Has Hidden Surface Removal On GPU", false);
        DrawInfoRow("Has Dynamic Uniform Array Indexing In Fragment Shaders", isThere);
        DrawInfoRow("Has Mip Max Level", isThere);
        DrawInfoRow("Supports Sparse Textures", false);
        DrawInfoRow("Supports 3D Textures", card.VolumeSize > 0);
        DrawInfoRow("Supports Shadows", isThere);
        DrawInfoRow("Supports Raw Shadow Depth Sampling", isThere);
        DrawInfoRow("Supports Compute Shader", version >= 4.3f);
        DrawInfoRow("Supports Instancing", isThere);
        DrawInfoRow("Supports 2D Array Textures", card.TextureLayers > 0);
        DrawInfoRow("Supports Motion Vectors", false);
        DrawInfoRow("Supports Cubemap Array Textures", version >= 4);
        DrawInfoRow("Supports 3D Render Textures", card.VolumeSize > 0);
        DrawInfoRow("Supports Texture Wrap Mirror Once", version >= 4.4f ? 1 : 0);
        DrawInfoRow("Supports Graphics Fence", isThere);
        DrawInfoRow("Supports Async Compute", false);
        DrawInfoRow("Supports Multisampled Textures", card.Samples > 1 ? 1 : 0);
        DrawInfoRow("Supports Async GPU Readback", isThere);
        DrawInfoRow("Supports 32bits Index Buffer", isThere);
        DrawInfoRow("Supports Hardware Quad Topology", false);
        DrawInfoRow("Supports Mip Streaming", false);
        DrawInfoRow("Supports Multisample Auto Resolve", false);
        DrawInfoRow("Supports Separated Render Targets Blend", version >= 4);
        DrawInfoRow("Supports Set Constant Buffer", isThere);
        EndSection();
    }

    private static string FormatShaderModel(int level) => $"Shader Model {level / 10}.{level % 10}";

    // Translates an OpenGL version into the matching shader model.
    private static int ShaderLevelOf(float version) => version switch
    {
        >= 4 => 50,
        >= 3 => 40,
        > 0 => 30,
        _ => 0,
    };

    // 4.5 for "4.5 (Core Profile) Mesa 22.3.6"; 0 without a number.
    private static float ReadVersion(string text) => float.TryParse(FirstNumber().Match(text).Value, out var version) ? version : 0;

    [GeneratedRegex(@"\d+\.\d+")]
    private static partial Regex FirstNumber();
}
