/*
 * Pairs an exchangeID with a times count as plain data without logic.
 */
namespace Ternalis;

public sealed class ExchangedBean
{
    public int exchangeID;
    public int times;
}
