namespace Brevonet;

/// <summary>Describes a handler of <see cref="UpdateManager"/>, for debugging.</summary>
public sealed record UpdateData(string actionName, string handle);
