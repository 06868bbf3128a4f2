namespace Ternalis;

/// <inheritdoc/>
public sealed class ShowAllCollider : ColliderView;
