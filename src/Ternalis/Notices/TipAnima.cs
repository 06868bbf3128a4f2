/*
 * Animations for TipControl.PlayTipAnima; the default, 0, has no name.
 */
namespace Ternalis;

public enum TipAnima
{
    TipAnima_None = 1,
    TipAnima_Scale,
    TipAnima_ScaleX,
    TipAnima_ScaleY,
    TipAnima_Alpha,
}
