namespace Brevonet;

/// <summary>What <see cref="UpdateManager"/> calls under an id, in words.</summary>
public sealed record UpdateData(string actionName, string handle);
