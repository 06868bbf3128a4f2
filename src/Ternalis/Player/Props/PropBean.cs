/*
 * Carries a prop's id and count as an award.
 */
namespace Ternalis;

public sealed class PropBean
{
    public int PropID;
    public int PropCount;
}
