namespace Brevonet;

public sealed class FormRequestInfo
{
    public IReadOnlyDictionary<string, string>? Form { get; private set; }

    public object? UserData { get; private set; }

    public static FormRequestInfo Create(IReadOnlyDictionary<string, string> form, object? userData) => new() { Form = form, UserData = userData };

    public void Clear() => (Form, UserData) = (null, null);
}
