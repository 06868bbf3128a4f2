namespace Ternalis.Desktop.Servers;

/// <summary>Thrown by a route: the server refuses, with a code and a text for the game.</summary>
internal sealed class Refusal(int code, string text) : Exception(text)
{
    public int Code => code;
}
