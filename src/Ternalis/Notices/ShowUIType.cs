/*
 * Direction for TipControl.PlayTipAnima; 0 is neither of them.
 */
namespace Ternalis;

public enum ShowUIType
{
    ShowIn = 1,
    ShowOut,
}
