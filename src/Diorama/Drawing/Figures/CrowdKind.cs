/*
 * Separates solid figures with and without shadow from blended ones, for separate passes.
 */
namespace Diorama.Drawing.Figures;

internal enum CrowdKind { Solid, SolidWithoutShadow, SeeThrough }
