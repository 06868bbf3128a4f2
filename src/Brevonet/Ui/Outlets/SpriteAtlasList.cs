using Diorama.Content;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Keeps atlases loaded while its node exists.</summary>
public sealed class SpriteAtlasList : Component
{
    public Atlas[] AtlasList { get; init; } = [];
}
