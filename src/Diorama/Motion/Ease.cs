/*
 * Names the curves that Easing.Apply computes; Linear returns the share unchanged.
 */
namespace Diorama.Motion;

public enum Ease { Linear, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InQuint, OutQuint, InOutQuint, InOutSine, InBack, OutBack, OutBounce }
