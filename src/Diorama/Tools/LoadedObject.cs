namespace Diorama.Tools;

/// <param name="Type">Class name.</param>
/// <param name="Bytes">Current size. Trimmed data doesn't count.</param>
public readonly record struct LoadedObject(LoadedKind Kind, string Name, string Type, long Bytes);
