/*
 * Adds nothing to ColliderView and draws exactly the same boxes.
 */
namespace Ternalis;

public sealed class ShowAllCollider : ColliderView;
