/*
 * Same drawing as ColliderView, with no choice by collider shape.
 */
namespace Ternalis;

public sealed class ShowBoxCollider : ColliderView;
