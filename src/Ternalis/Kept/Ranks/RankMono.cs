using Diorama.Scenes;

namespace Ternalis;

// Marks scenes with rank lists.
public sealed class RankMono : Component;
