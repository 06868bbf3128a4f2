using Diorama.Scenes;

namespace Ternalis;

/// <summary>Marks scenes with rank lists.</summary>
public sealed class RankMono : Component;
