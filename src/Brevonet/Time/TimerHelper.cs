using Diorama.Scenes;

namespace Brevonet;

/// <summary>Marks a node. Has no behaviour.</summary>
public sealed class TimerHelper : Component;
