namespace Brevonet;

/// <summary>Somebody used the framework wrongly; the message says how.</summary>
public class BrevonetException : Exception
{
    public BrevonetException() { }

    public BrevonetException(string message) : base(message) { }

    public BrevonetException(string message, Exception inner) : base(message, inner) { }
}
