using Diorama.Scenes;

namespace Ternalis;

/// <summary>Turns touches on the board into picks.</summary>
public sealed class ThribleController : Component;
