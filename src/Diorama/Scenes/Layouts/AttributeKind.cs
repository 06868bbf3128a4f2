namespace Diorama.Scenes;

/// <param name="Order">Attributes are set in the order of their definition, not of the file, so that limits come before a value.</param>
/// <param name="Other">The default value.</param>
/// <param name="Read">Parses a value and returns the action that sets it on a node or component.</param>
internal sealed record AttributeKind(int Order, string Other, Func<string, Action<object>> Read);
