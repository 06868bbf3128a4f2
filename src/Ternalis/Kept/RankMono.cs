using Diorama.Scenes;

namespace Ternalis;

/// <summary>A mark on scenes that show rank lists.</summary>
public sealed class RankMono : Component;
