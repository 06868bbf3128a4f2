using Diorama.Scenes;

namespace Ternalis;

/// <summary>Marks the ring around the undo button.</summary>
public sealed class TopBackCycle : Component;
