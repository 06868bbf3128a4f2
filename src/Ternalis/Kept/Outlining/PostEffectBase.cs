using Diorama.Content;
using Diorama.Drawing;

namespace Ternalis;

/// <summary>An effect that works with a shader of its own. Without one, or where the device doesn't understand it, the picture stays as it is.</summary>
public abstract class PostEffectBase : CameraEffect
{
    private Filter? _filter;

    /// <summary>A file of the content folder, without its ending.</summary>
    public string shader { get; init; } = "";

    /// <summary>Null: there is none that works.</summary>
    protected Filter? _Material => (_filter ??= Assets.Exists(shader) ? Assets.Now<Filter>(shader) : null) is { IsSupported: true } filter ? filter : null;
}
