namespace Brevonet;

/// <summary>The values stored under one key: a string, an integer and a float side by side.</summary>
public sealed class UserVariable
{
    public string? Key;
    public string? StrVar;
    public int IntVar;
    public float FloatVar;

    public static UserVariable BuildVariable(string key, float value) => BuildVariable(key, null, 0, value);

    public static UserVariable BuildVariable(string key, int value) => BuildVariable(key, null, value, 0);

    public static UserVariable BuildVariable(string key, string value) => BuildVariable(key, value, 0, 0);

    public static UserVariable BuildVariable(string key, string? text, int number, float real) =>
        new() { Key = key, StrVar = text, IntVar = number, FloatVar = real };
}
