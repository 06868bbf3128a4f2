using Diorama.Scenes;

namespace Brevonet;

/// <summary>The node of <see cref="ResourcesModule"/> in the scene.</summary>
public sealed class ResourcesMono : Component;

/// <summary>Marks a node. Has no behaviour.</summary>
public sealed class RemoteDebuggerInRuntime : Component;
