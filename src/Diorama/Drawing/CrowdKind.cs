/*
 * Tells solid crowds, with or without a shadow, from see-through ones.
 */
namespace Diorama.Drawing;

internal enum CrowdKind { Solid, SolidWithoutShadow, SeeThrough }
