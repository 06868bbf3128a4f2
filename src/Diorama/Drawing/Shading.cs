/*
 * Names four shading choices; Lit is 0, so unset fields hold it.
 */
namespace Diorama.Drawing;

public enum Shading { Lit, Flat, Appear, Grey }
