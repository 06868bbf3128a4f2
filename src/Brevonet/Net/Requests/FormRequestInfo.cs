namespace Brevonet;

/// <summary>A form to be sent, and what its sender wants to have back with the answer.</summary>
public sealed class FormRequestInfo
{
    /// <summary>The texts by the names of their fields.</summary>
    public IReadOnlyDictionary<string, string>? Form { get; private set; }

    public object? UserData { get; private set; }

    public static FormRequestInfo Create(IReadOnlyDictionary<string, string> form, object? userData) => new() { Form = form, UserData = userData };

    public void Clear() => (Form, UserData) = (null, null);
}
