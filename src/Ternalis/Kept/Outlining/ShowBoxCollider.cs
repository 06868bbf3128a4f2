namespace Ternalis;

/// <inheritdoc/>
public sealed class ShowBoxCollider : ColliderView;
