namespace Ternalis.Desktop.Servers;

/// <summary>Thrown by a route to refuse a request, with an error code and a text for the game.</summary>
internal sealed class Refusal(int code, string text) : Exception(text)
{
    public int Code => code;
}
