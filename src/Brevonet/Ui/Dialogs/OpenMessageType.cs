/*
 * Tells two kinds of message apart, Sure (0) and Buy (1).
 */
namespace Brevonet;

public enum OpenMessageType
{
    Sure,
    Buy,
}
