using Diorama.Scenes;

namespace Brevonet;

/// <summary>Stands in the scene for <see cref="ResourcesModule"/> while it works.</summary>
public sealed class ResourcesMono : Component;

/// <summary>A mark on a node, without behaviour.</summary>
public sealed class RemoteDebuggerInRuntime : Component;
