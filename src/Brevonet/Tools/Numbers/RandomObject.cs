/*
 * Carries the weight by which RandomHelper.GetRandomWeight chooses among items.
 */
namespace Brevonet;

public class RandomObject
{
    public int Weight { get; set; }
}
