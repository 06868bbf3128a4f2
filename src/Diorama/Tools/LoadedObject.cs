namespace Diorama.Tools;

/// <param name="Type">Its class.</param>
/// <param name="Bytes">What it holds now. Heavy data that was dropped and would be read again counts nothing.</param>
public readonly record struct LoadedObject(LoadedKind Kind, string Name, string Type, long Bytes);
