/*
 * Pairs a pass type, None by default, with a text.
 */
namespace Ternalis;

public sealed class DYClass
{
    public DYType DY_type;
    public string DY_time = "";
}
