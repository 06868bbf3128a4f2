/*
 * Values for DialogInfo.openType, where Sure is the default.
 */
namespace Ternalis;

public enum OpenMessageType
{
    Sure,
    Buy,
}
