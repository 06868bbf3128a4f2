/*
 * Carries a route's error code and text to LocalServer's reply.
 */
namespace Ternalis.Desktop.Servers;

internal sealed class Refusal(int code, string text) : Exception(text)
{
    public int Code => code;
}
