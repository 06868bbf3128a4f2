/*
 * The numbers are compared with ExchangeConfig.ExchangeChannel, so they must match the table.
 */
namespace Ternalis;

public enum ExchangeChannel
{
    Video = 1,
    Currency = 2,
}
