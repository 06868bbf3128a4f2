namespace Diorama.Tools;

// The type is the name of a class. The bytes are those of now: trimmed data doesn't count.
public readonly record struct LoadedObject(LoadedKind Kind, string Name, string Type, long Bytes);
