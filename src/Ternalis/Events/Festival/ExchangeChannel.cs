namespace Ternalis;

/// <summary>How an exchange is paid for.</summary>
public enum ExchangeChannel
{
    Video = 1,
    Currency = 2,
}
