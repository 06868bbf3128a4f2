using Diorama.Content;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Keeps atlases at hand as long as its node lives.</summary>
public sealed class SpriteAtlasList : Component
{
    public Atlas[] AtlasList { get; init; } = [];
}
