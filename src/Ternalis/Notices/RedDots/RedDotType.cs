/*
 * Kinds of red dot, passed on by RedDotItem as numbers.
 */
namespace GFCode;

public enum RedDotType
{
    None,
    Text_test1,
    Text_test2,
}
