namespace Diorama.Scenes;

/// <param name="Order">Attributes are set in the order of their definition, whatever the file says: a value after its limits.</param>
/// <param name="Other">The value when the attribute is missing.</param>
/// <param name="Read">Turns a value into what sets it on a node or component.</param>
internal sealed record AttributeKind(int Order, string Other, Func<string, Action<object>> Read);
