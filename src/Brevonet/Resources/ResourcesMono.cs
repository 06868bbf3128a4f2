using Diorama.Scenes;

namespace Brevonet;

public sealed class ResourcesMono : Component; // the node of ResourcesModule in the scene

public sealed class RemoteDebuggerInRuntime : Component; // only marks a node
