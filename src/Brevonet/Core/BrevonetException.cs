namespace Brevonet;

/// <summary>Thrown when the framework is used incorrectly.</summary>
public class BrevonetException : Exception
{
    public BrevonetException() { }

    public BrevonetException(string message) : base(message) { }

    public BrevonetException(string message, Exception inner) : base(message, inner) { }
}
