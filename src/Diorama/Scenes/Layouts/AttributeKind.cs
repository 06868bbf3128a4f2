namespace Diorama.Scenes;

// Attributes are set in this order, not in that of the file, so that limits come before a value. Read parses a value and returns its setter.
internal sealed record AttributeKind(int Order, string Other, Func<string, Action<object>> Read);
