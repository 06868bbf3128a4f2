using Diorama.Content;
using Diorama.Drawing;

namespace Ternalis;

/// <summary>A camera effect with its own shader. The picture stays unchanged if the shader is missing or not supported.</summary>
public abstract class PostEffectBase : CameraEffect
{
    private Filter? _filter;

    public string shader { get; init; } = ""; // path in the content folder, without extension

    protected Filter? _Material => (_filter ??= Assets.Exists(shader) ? Assets.Now<Filter>(shader) : null) is { IsSupported: true } filter ? filter : null;
}
