using Diorama.Scenes;

namespace Brevonet;

/// <summary>A mark on a node, without behaviour.</summary>
public sealed class TimerHelper : Component;
