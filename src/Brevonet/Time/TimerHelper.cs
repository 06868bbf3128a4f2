using Diorama.Scenes;

namespace Brevonet;

public sealed class TimerHelper : Component; // only marks a node
